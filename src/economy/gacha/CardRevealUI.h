#pragma once

#include "economy/gacha/Openings.h"
#include "engine/scene/Routine.h"
#include "ui/screens/UIBase.h"

class ClipPlayer;
class DraftSlotUI;
class Picture;

/// A pack is torn open, and its cards are turned up one after another.
class CardRevealUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Clear() override { Openings::Forget(); }
  /// The back key closes it once everything has been seen, and never reaches what lies below.
  bool Shuts() override;

 protected:
  /// `packItemID` 0 opens a plain pack.
  void TearOpen(int packItemID, bool isPromising);
  void Reveal(int count, std::string_view clip);
  void StopRevealing();
  bool isActiveCardOpen() const { return isRevealing_; }

  /// Lays the card that belongs there, face down.
  virtual void FillSlot(DraftSlotUI& slot, int index) = 0;
  virtual bool IsClosable() const { return !isRevealing_; }
  virtual void OnTurnedUp(DraftSlotUI& /*slot*/) {}
  virtual void OnRevealed() {}
  void OnClick_Close();

  std::vector<Ref<DraftSlotUI>> slots;
  Ref<ClipPlayer> eff_Scene, eff_Card_Add;

 private:
  Routine TurnUp(int count);
  void OnAniEvent_Start2();

  Ref<Object> Promise;
  Ref<Picture> foil, strip;
  bool isRevealing_ = false;
};
