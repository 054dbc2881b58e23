#pragma once

#include "cards/PlayerEnums.h"
#include "ui/screens/UIBase.h"

class Button;
class CardUI;
class EventPriceUI;
class Label;
class PlayerBase;
class PotentialAddStat;
class PotentialStatUI;
class RepeatGrowUpBoxUI;
class UITweenNumber;
struct PotentialStatData;

/// The screen where the potential of an awakened card grows, which raises the card's stats. The user grows the open
/// steps of a stat one at a time, or lets the game go on up to a goal. A failed try takes back all steps that the stat
/// has grown. For tickets, further steps can be opened (extra slots).
class GrowUpUI : public UIBase {
 public:
  /// `onRefreshTicket` is called when the screen closes.
  static Ref<GrowUpUI> Open(const Ptr<PlayerBase>& player, Callback<> onRefreshTicket);

  void Describe(Fields& f) override;
  void Clear() override;
  bool Shuts() override;
  void Close();

  /// Draws the card, its steps, and the cost and chance of the next one, as they are now.
  void UpdateInfo();
  // Called when the server has answered.
  void PlayEffect(bool success);
  void ExpendPotentialEffect();

 private:
  /// The potential of the chosen stat; null if none is chosen.
  const PotentialAddStat* record() const;
  /// The step that the chosen stat grows next; null if it cannot grow.
  const PotentialStatData* nextStep() const;
  void SetGrowUpInfo(const PotentialStatData* step);
  void OnSelectAddStat(PlayerAddStat selectType);

  void OnGrowUp() { StartRun(0); }
  void OnRepeatGrowUp();
  void OnStopRepeatGrowUp();
  void OnStopGrowUp();
  void StartRun(int goal);
  /// Whether the user can pay for the next step; if not, it offers the shop.
  bool CheckItem() const;
  Routine RequestStep();
  Routine ShowResult(bool success);
  void GoOn();
  void EndRun();
  void SetEffectDelayBlock(bool isActive);

  void OnClickExSlot();
  void OnStartExSlot(bool hasTickets);

  Ref<CardUI> playerCard;
  Ref<PotentialStatUI> uiStat;
  Ref<RepeatGrowUpBoxUI> uiRepeatBox;
  Ref<UITweenNumber> label_Point;
  Ref<Label> label_SuccessRate, label_SuccessEffect, label_Evt;
  Ref<EventPriceUI> cost;
  Ref<Button> btn_ExSlot, btn_GrowUp, btn_RepeatGrowUp, btn_StopRepeatGrowUp;
  Ref<Object> goEvt, go_Buttons, goEffectBlock;
  Callback<> onRefreshTicket;

  Ptr<PlayerBase> player_;
  PlayerAddStat selectedStat = PlayerAddStat::Max;
  /// The steps that the stat had grown before the last request; a failed try takes them all back.
  int prevGrowStep = 0;
  /// The step up to which the game goes on growing the stat by itself; 0 while it doesn't.
  int destStep = 0;
  /// True if the user has stopped the repetition, and the result of its last step is still to be shown.
  bool isStopping_ = false;
};
