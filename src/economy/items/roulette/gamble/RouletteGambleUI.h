#pragma once

#include "economy/items/roulette/RouletteManager.h"
#include "engine/scene/Routine.h"
#include "ui/screens/UIBase.h"

class RouletteControlUI;
class RouletteCrankUI;
class RouletteResultListUI;
class RouletteResultViewUI;

/// One wheel to spin, once or up to ten times in a row. Each spin is a request of its own, so that a series can be
/// stopped at any moment.
class RouletteGambleUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  bool Shuts() override;

  void Apply(Roulette::eType type);
  /// The server has drawn that slot.
  void Action(int slotIndex);
  /// The play is over.
  void Break();
  /// Until the last prize has been read.
  bool isPlaying() const;

 protected:
  // The shop sells tickets.
  void OnEnable() override;
  void OnDisable() override;

 private:
  void OnClickOnce() { Play(false); }
  void OnClickMulti() { Play(true); }
  void OnClickBreak();
  void OnClickAddTicket();
  void OfferTickets();
  void Play(bool isSeries);
  bool OnRequest();
  void OnFinished();
  void CloseResult();
  Routine PlayNext();

  Ref<RouletteCrankUI> uiCrank;
  Ref<RouletteControlUI> uiControl;
  Ref<RouletteResultViewUI> uiResultView;
  Ref<RouletteResultListUI> uiResultList;
  Roulette::eType rouletteType = Roulette::eType::NONE;
  /// What the spin under way has won.
  ItemUnit resultItem;
  bool isFirstPrize = false;
};
