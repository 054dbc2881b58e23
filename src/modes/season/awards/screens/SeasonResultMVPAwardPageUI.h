/*
 * Declares a results page that ApplyResult fills for one award at a time. The winner, the reward
 * and the trophy each have their own step, which switches objects on or off to suit the result, so
 * the same page can be filled again for another award.
 */
#pragma once

#include "modes/season/awards/AwardTypes.h"
#include "modes/season/ending/pages/SeasonResultPageUI.h"

class CardUI;
class IRecord;
class Label;
class MaterialTrophyItemUI;
class RewardRowUI;
namespace Unit {
class PlayerBaseUI;
class PlayerRecordUI;
}  // namespace Unit

/// The winner of one award with his season's figures, and the prize if he is the user's.
class SeasonResultMVPAwardPageUI : public SeasonResultPageUI {
 public:
  void Describe(Fields& f) override;
  void ApplyResult(Season::PlayerAwardType type);

 private:
  // A null record means that there is no winner to show.
  void SetPlayerRecordInfo(const Ptr<IRecord>& record);
  void ApplyRewardInfo(Season::PlayerAwardType type, bool isAwardSuccess);
  void SetTrophyRewardInfo(Season::PlayerAwardType type, bool isAwardSuccess);

  // Of the reward and the failed group, exactly one is active after ApplyResult.
  Ref<Object> go_Winner, go_MVPRewardInfoGroup, go_MVPAwardFailedGroup, go_MVPTrophyInfoGroup;
  Ref<CardUI> card;
  Ref<Unit::PlayerBaseUI> uiPlayerBase;
  Ref<Unit::PlayerRecordUI> uiPlayerRec;
  Ref<Label> label_AwardSuccessDesc, label_RewardPoint, Label_MVPFailedDesc, label_TrophyEmpty;
  Ref<RewardRowUI> uxRewardItem;
  Ref<MaterialTrophyItemUI> uiTrophyItem;
};
