#pragma once

#include "cards/widgets/PlayerCardFace.h"

class Label;
namespace Unit {
class PlayerPitchRankUI;
class PlayerPositionRankUI;
class PlayerStatUI;
}  // namespace Unit

/// The back of a player card: stats, position and pitch grades, and the skill.
class BackCardItem : public PlayerCardFace {
 public:
  BackCardItem() : PlayerCardFace(CardSide::Back) {}

  void Describe(Fields& f) override;
  void SetLockActive(bool isActive, bool isAwakening) override;
  void SetCardBG(const Ptr<PlayerBase>& player);

  Ref<Object> goSkillActiveGroup, goSkillNullGroup, goRootBatterPosRank, goRootPitchRank;
  Ref<Label> label_SkillName, label_SkillGrade;
  Ref<Sprite> sprite_SkillGrade;
  Ref<Unit::PlayerStatUI> uiPlayerStat;
  Ref<Unit::PlayerPositionRankUI> uiPitcherPositionRank;
  // Made on first use.
  Ref<Unit::PlayerPositionRankUI> uiBatterPositionRank;
  Ref<Unit::PlayerPitchRankUI> uiPitchRank;

 private:
  void DrawSide(const PlayerInMatch* inMatch) override;
  template <class Source>
  void DrawFigures(const Source& source, bool isPitcher);
  void SetSkillInfo();
};
