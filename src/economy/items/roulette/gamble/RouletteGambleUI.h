#pragma once

#include "economy/items/roulette/RouletteManager.h"
#include "engine/scene/Routine.h"
#include "ui/screens/UIBase.h"

class RouletteControlUI;
class RouletteCrankUI;
class RouletteResultListUI;
class RouletteResultViewUI;

/// One wheel, which the user can spin once or up to ten times in a row. Each spin is a request of its own, so that a
/// series can be stopped at any moment.
class RouletteGambleUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  bool Shuts() override;

  void Apply(Roulette::eType type);
  /// Spins the wheel, which stops at the slot that the server has chosen.
  void Action(int slotIndex);
  /// Ends the spin or the series.
  void Break();
  /// True until the user has closed the last prize.
  bool isPlaying() const;

 protected:
  // While the wheel is shown, closing the shop updates the tickets, because the user may have bought some.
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
  /// The prize of the current spin.
  ItemUnit resultItem;
  bool isFirstPrize = false;
};
