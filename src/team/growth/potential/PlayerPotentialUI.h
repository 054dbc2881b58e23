#pragma once

#include "team/growth/GrowthTab.h"

class Button;
class GradeChangeBoxUI;
class GrowUpUI;
class GrowthCardItem;
class GrowthCardList;
class Label;
class PotentialTargetUI;

/// The potential tab: an awakened card gets a random grade here, and in each stat a random number of open steps, which
/// can then be grown to raise the stat.
class PlayerPotentialUI : public GrowthTab {
 public:
  /// Why the server has given the card new open steps: for the first time (`Open`), with a new grade (`Change`), or
  /// because the user paid tickets for it (`RePotential`).
  enum class Deal { Open, Change, RePotential };

  void Describe(Fields& f) override;
  void Init() override;
  void Clear() override;
  bool Shuts() override;
  void ShowCard(Category category, int uniqueID) override;
  void Refresh() override;

  // Called when the server has answered.
  void Play_PotentialOpenOrChange(const Ptr<PlayerBase>& player, Deal deal);
  void PlayGrowUpEffect(const Ptr<PlayerBase>& player, bool success);
  void ExpendPotentialEffect(const Ptr<PlayerBase>& player);
  void CloseGrowUpUI();

  const Ptr<PlayerBase>& targetPlayer() const { return target_; }

 private:
  /// Changes the grade again and again: until it is `gradeValue`, or for `countValue` times.
  struct Run {
    PotentialGrade gradeValue = PotentialGrade::None;
    int countValue = 0, crrGrow = 0;
    bool growCancel = false;
  };

  void FillCell(GrowthCardItem& cell, const Ptr<PlayerBase>& card) const;
  void OnSelectTarget(int uid);
  void UpdateTarget(const Ptr<PlayerBase>& player);
  void OnRefreshTicket();
  bool isGrowingUp() const;

  void OnOpenOrChangePotential();
  void OnPlayGrowUp(PotentialGrade grade, int count);
  void Grow();
  Routine RequestChange();
  void EndRun() { run_ = {}; }
  void OnClickGrowCancel();
  Routine Co_PotentialOpenOrChange(Ptr<PlayerBase> player, Deal deal);

  void OnClickRePotential();
  void OnRePotential(bool isVaild);
  void OnGrowUpPotential();

  Ref<GrowthCardList> uiPlayerList;
  Ref<PotentialTargetUI> uiTargetSelect;
  Ref<GradeChangeBoxUI> uiGradeChangeBox;
  Ref<GrowUpUI> uiGrowUp;
  /// Takes all touches while a new grade or new open steps are being shown.
  Ref<Object> uiBlockBox;
  Ref<Button> btn_GrowButton;
  Ref<Label> label_growCancel, label_ExSlotCount, label_RePotentialCount;

  Ptr<PlayerBase> target_;
  Run run_;
};
