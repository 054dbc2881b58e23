#pragma once

#include "economy/packs/Openings.h"
#include "engine/scene/Routine.h"
#include "ui/screens/UIBase.h"

class ClipPlayer;
class DraftSlotUI;
class Picture;

/// Tears a pack open, and turns up its cards one after another.
class CardRevealUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Clear() override { Openings::Forget(); }
  /// Handles the back key: closes the screen if the user has seen everything, otherwise does nothing.
  bool Shuts() override;

 protected:
  /// Shows the wrapper of that pack, or a plain one for 0. `isPromising` hints at a good card.
  void TearOpen(int packItemID, bool isPromising);
  void Reveal(int count, std::string_view clip);
  void StopRevealing();
  bool isActiveCardOpen() const { return isRevealing_; }

  /// Puts the card with that index into the slot, face down.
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
