#pragma once

#include "ui/screens/UIBase.h"

class CardUI;
class Label;
class MatchSetEquipInfo;
class MatchSkillInfo;
class ToolTip;
namespace Match {
class Player;
class Team;
}  // namespace Match
namespace Unit {
class PlayerBaseUI;
class PlayerRecordUI;
class TeamAbilityUnitUI;
class TitleHolderUI;
}  // namespace Unit

/// The pitcher or the batter before an at-bat, with his records, his skill, his equipment and his team's badges, which
/// the code calls abilities.
class GamePlayerInfo : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Match::Team& team, const Match::Player& player, bool isDebuff);

 private:
  void ShowBadges(const Match::Team& team, const Match::Player& player);
  /// `text` is empty for a slot without a badge.
  void ExplainBadge(int slot, const std::string& text, bool helpsHim);
  void OnClick();

  Ref<CardUI> card;
  Ref<Unit::PlayerBaseUI> unit_PlayerBaseUI;
  Ref<Unit::PlayerRecordUI> unit_PlayerRecord;
  Ref<Unit::TitleHolderUI> unit_TitleHolder;
  Ref<MatchSkillInfo> skillInfo;
  Ref<MatchSetEquipInfo> setEquipInfo;
  Ref<Label> label_Top;
  std::vector<Ref<Unit::TeamAbilityUnitUI>> unit_teamAbilitys;
  Ref<Object> go_BuffEffect, go_DebuffEffect;
  /// Shows and hides the badges. Without any badges the button is hidden.
  Ref<Object> button_Extend;
  Ref<Object> uiGrid, sprite_ActiveBG;
};
