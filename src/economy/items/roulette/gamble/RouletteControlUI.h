#pragma once

#include "economy/items/roulette/RouletteManager.h"
#include "ui/screens/UIBase.h"

class Button;
class Label;
class Picture;

/// The user's tickets, the buttons to spin, and how many spins of a series have been made.
class RouletteControlUI : public UIBase {
 public:
  void Describe(Fields& f) override;

  void Apply(Roulette::eType type);
  /// Begins a single spin, or a series. A series has up to ten spins, and fewer if the tickets run out.
  void Active(bool isSeries);
  /// Counts a spin that was paid.
  void Action();
  /// Makes the current spin the last one.
  void StopSeries() { maxPlayCount = curPlayCount; }
  void Break();
  void Refresh();

  bool hasNext() const { return isPlaying && isContinue && curPlayCount < maxPlayCount; }
  int getPlayIndex() const { return curPlayCount - 1; }

  bool isPlaying = false, isContinue = false;

 private:
  Ref<Picture> texture_Ticket;
  Ref<Label> label_TicketCount;
  Ref<Button> button_Once, button_Multi, button_Center, button_Stop, button_AddTicket;
  Roulette::eType rouletteType = Roulette::eType::NONE;
  int curPlayCount = 0, maxPlayCount = 0;
};
