/*
 * Draws the badge of a team ability with its icon, frame, name and stat lines. One Apply shows a
 * single ability, the other a deck badge put together from a team row and an enchant row. Both
 * work on the same sprites in abilityInfo, so each has to set or hide what the other may have left
 * there. Both can also switch on the active background, so SetHighlight has to be called after
 * them to have the last word.
 */
#include "team/widgets/TeamAbilityUnitUI.h"

#include "cards/rosters/TeamAbilityTBL.h"
#include "cards/utility/StatUtility.h"
#include "engine/draw/Atlas.h"
#include "engine/layout/Template.h"
#include "league/tables/TeamListTBL.h"
#include "team/badges/TeamAbilityUtility.h"
#include "ui/look/AppAtlas.h"
#include "ui/look/ContentsColorTBL.h"
#include "ui/screens/UIUtil.h"

namespace Unit {

COMPONENT(TeamAbilityUnitUI)

namespace {

struct Shape {
  std::string_view background, iconBackground, frame;
};

// Categories count from 1: category 1 takes the first row, T_BADGE_002, and category 2 the second,
// T_BADGE_001. The last two rows name only a background; for deck badges, SetTeamIcon and
// ApplyEnchantData name the other sprites themselves.
Shape ShapeOf(TEAM_ABILITY_EFFECT_CATEGORY category) {
  static constexpr std::array<Shape, 5> kShapes{{{"T_BADGE_002", "T_BADGE_Color_002", "T_BADGE_Frame_002"},
                                                 {"T_BADGE_001", "T_BADGE_Color_001", "T_BADGE_Frame_001"},
                                                 {"T_BADGE_003", "T_BADGE_Color_003", "T_BADGE_Frame_003"},
                                                 {"T_BADGE_004", "", ""},
                                                 {"T_BADGE_004", "", ""}}};
  return AtOrEmpty(kShapes, ToInt(category) - 1);
}

// The thresholds run from high to low and the first match wins: an enchant of 8 fails 10 and gets
// the colour for 7, while 0 or 1 falls through to the last. Awakening outranks them all.
UIColor DeckFrameColor(const TeamAbilityData& deck) {
  if (deck.isAwakening) return {255, 236, 178};
  if (deck.deckEnchant >= 10) return {227, 43, 43};
  if (deck.deckEnchant >= 7) return {28, 143, 240};
  if (deck.deckEnchant >= 4) return {253, 215, 101};
  if (deck.deckEnchant >= 2) return {201, 201, 201};
  return {103, 53, 42};
}

// Null gives an empty span, so callers need no test. The span points into the row, which must
// outlive it.
std::span<const AddStatData> StatsOf(const TeamAbilityData* data) {
  return data ? std::span<const AddStatData>(data->addStat) : std::span<const AddStatData>();
}

}  // namespace

Ref<Object> TeamAbilityUnitUI::GetDeckEffectUI() { return LoadTemplate("Unit/Eff_TeamDeck"); }

void TeamAbilityUnitUI::Describe(Fields& f) { FIELDS(abilityInfo, addStat, go_AddStat, go_TeamBonus, label_BonusStat); }

void TeamAbilityUnitUI::Apply(const TeamAbilityData* data) {
  const UnitSub::TeamAbilityInfo& ui = abilityInfo;
  const Ref<Component> parts[] = {ui.label_Name,  ui.label_Desc,   ui.sprite_IconBG,
                                  ui.sprite_Icon, ui.sprite_Frame, ui.sprite_ActiveBG};
  for (const Ref<Component>& part : parts) UIUtil::SetActive(part, data != nullptr);
  SetActiveBonus(false);
  ShowStatLines(StatsOf(data));
  // Hides the rank stars and the awakening mark that a deck may have left on this badge.
  ApplyRankData(nullptr);
  if (!data) return;

  SetAddStat(data->name);
  SetTeamAbilityDesc(data->desc);
  SetTeamAbilityIcon(data->icon);
  SetTeamAbilityIconBG(data->effCategory, data->grade);
  SetTeamAbilityFrame(data->effCategory, data->isBM());
  SetTeamAbilityActiveBG(data->effCategory);
  SetTeamAbilityBG(data->effCategory);
}

// Either row may be null: a missing team row hides the icon, a missing enchant row hides the
// frame, the stars and the awakening mark.
void TeamAbilityUnitUI::Apply(const TeamAbilityData* teamData, const TeamAbilityData* enchantData,
                              std::span<const AddStatData> lstBonusStat) {
  constexpr int kStatAndGain = 940691, kStatWithBonus = 940692;
  ApplyTeamData(teamData);
  ApplyEnchantData(enchantData);
  ApplyRankData(enchantData);
  SetTeamAbilityBG(Category::Pentagon_Team);
  SetTeamAbilityActiveBG(Category::Pentagon_Team);

  std::vector<AddStatData> stats = TeamAbility::Utility::GetResultAddStat(StatsOf(teamData), StatsOf(enchantData));
  SetActiveBonus(!lstBonusStat.empty());
  if (lstBonusStat.empty()) {
    ShowStatLines(stats);
  } else {
    // The bonus is written into one label together with the stats; the separate lines are hidden
    // by SetActiveBonus and need no refill.
    UIUtil::SetLabel(label_BonusStat,
                     Manage::Utility::GetStatDescByRow(stats, lstBonusStat, 2, kStatAndGain, kStatWithBonus));
  }
  SetTeamAbilityName(teamData ? teamData->name : StringId{-1}, enchantData ? enchantData->name : StringId{-1}, true);
}

void TeamAbilityUnitUI::ApplyTeamData(const TeamAbilityData* data) {
  UIUtil::SetActive(abilityInfo.sprite_Icon, false);
  UIUtil::SetActive(abilityInfo.sprite_IconBG, false);
  if (data) SetTeamIcon(data->deckTeamNo);
}

void TeamAbilityUnitUI::ApplyEnchantData(const TeamAbilityData* data) {
  UIUtil::SetActive(abilityInfo.sprite_Frame, data != nullptr);
  if (data)
    UIUtil::SetColor(UIUtil::SetSprite(abilityInfo.sprite_Frame, "T_BADGE_Frame_004", true), DeckFrameColor(*data));
}

void TeamAbilityUnitUI::ApplyRankData(const TeamAbilityData* data) {
  for (int rank = 0; const Ref<Object>& stars : abilityInfo.go_rank) {
    // Counted before the null test, so an absent entry still uses up its rank: with a deckRank of
    // 3, only the third entry shows.
    ++rank;
    if (!stars) continue;
    stars->SetActive(data && data->deckRank == rank);
    for (const Ref<Sprite>& star : stars->GetAllInChildren<Sprite>()) {
      if (!star->atlas) star->atlas = AppAtlas::Utility::GetCardCommonAtlas();
    }
  }
  ApplyAwakenData(data);
}

void TeamAbilityUnitUI::ApplyAwakenData(const TeamAbilityData* data) {
  UIUtil::SetActive(abilityInfo.go_Awakening, data && data->isAwakening);
}

void TeamAbilityUnitUI::SetHighlight(bool isLit) { UIUtil::SetActive(abilityInfo.sprite_ActiveBG, isLit); }

void TeamAbilityUnitUI::SetTeamIcon(int teamNo) {
  UIUtil::SetActive(abilityInfo.sprite_Icon, teamNo != 0);
  UIUtil::SetActive(abilityInfo.sprite_IconBG, teamNo == 0);
  if (teamNo == 0) {
    // White removes the tint that SetTeamAbilityIconBG may have left on this sprite.
    UIUtil::SetColor(UIUtil::SetSprite(abilityInfo.sprite_IconBG, "T_BADGE_Roster_003", true), Color::White());
    return;
  }
  const TeamListData* team = TeamListTBL::GetDataFromTeamNO(teamNo);
  ShowIcon(AppAtlas::Utility::GetTeamSymbolAtlas_64(), team ? team->teamLogo_Temp01 : "", 0.8f);
  UIUtil::SetSprite(abilityInfo.sprite_IconBG, "T_BADGE_Color_004", true);
}

void TeamAbilityUnitUI::SetTeamAbilityBG(Category type) {
  UIUtil::SetSprite(abilityInfo.sprite_BG, ShapeOf(type).background, true);
}

void TeamAbilityUnitUI::SetTeamAbilityIconBG(Category type, int grade) {
  // Grade 1 takes colour 3006 and grade 6 takes 3001; other grades leave the colour as it was.
  if (grade >= 1 && grade <= 6) UIUtil::SetColor(abilityInfo.sprite_IconBG, ContentsColorTBL::GetColor(3007 - grade));
  UIUtil::SetSprite(abilityInfo.sprite_IconBG, ShapeOf(type).iconBackground, true);
}

void TeamAbilityUnitUI::SetTeamAbilityFrame(Category type, bool isBM) {
  UIUtil::SetSprite(abilityInfo.sprite_Frame, ShapeOf(type).frame, true);
  UIUtil::SetColor(abilityInfo.sprite_Frame, ContentsColorTBL::GetColor(isBM ? 30 : 7));
}

void TeamAbilityUnitUI::SetTeamAbilityActiveBG(Category type) {
  // The sprite's colour is set directly further down, so an absent sprite has to end the method
  // here.
  if (!abilityInfo.sprite_ActiveBG) return;
  bool isDeck = type == Category::Pentagon_Team || type == Category::Pentagon_Enchant;
  UIUtil::SetActive(UIUtil::SetSprite(abilityInfo.sprite_ActiveBG, ""), true);
  abilityInfo.sprite_ActiveBG->color = ContentsColorTBL::GetColor(isDeck ? 1002 : 16);
  UIUtil::SetColor(abilityInfo.texture_ActiveEff(), Color::Bytes(111, 255, 159));
}

void TeamAbilityUnitUI::SetTeamAbilityIcon(std::string_view icon) {
  ShowIcon(AppAtlas::Utility::GetUIAtlas("A_TeamAbilityIcon"), icon, 1);
}

void TeamAbilityUnitUI::SetTeamAbilityDesc(StringId stringID) { UIUtil::SetLabel(abilityInfo.label_Desc, stringID); }

// The separator goes in only between two texts that are not empty, so a single name stands without
// a stray line break. An ID of -1 counts as no text, and if nothing is left the label is hidden.
void TeamAbilityUnitUI::SetTeamAbilityName(StringId first, StringId second, bool lineBreak) {
  std::string name;
  for (StringId id : {first, second}) {
    Text text = id.value == -1 ? Text() : id;
    if (!name.empty() && !text.empty()) name += lineBreak ? '\n' : ' ';
    name += text.str();
  }
  UIUtil::SetActive(UIUtil::SetLabel(abilityInfo.label_Name, name), !name.empty());
}

// The text goes into label_Name, not into a stat line, so it and SetTeamAbilityName overwrite each
// other.
void TeamAbilityUnitUI::SetAddStat(StringId stringID) { UIUtil::SetLabel(abilityInfo.label_Name, stringID); }

void TeamAbilityUnitUI::SetAddStat(const TeamAbilityData& data) { ShowStatLines(data.addStat); }

void TeamAbilityUnitUI::SetActiveBonus(bool bActive) {
  UIUtil::SetActive(go_TeamBonus, bActive);
  UIUtil::SetActive(go_AddStat, !bActive);
}

void TeamAbilityUnitUI::SetDeckEffect(bool bActive) {
  // The effect is made at the first call and kept; later calls only switch it.
  if (!abilityInfo.go_EquipEff) {
    // The effect goes around the badge itself, not around the texts beside it.
    Ref<Object> badge = abilityInfo.sprite_BG ? abilityInfo.sprite_BG->object() : object();
    abilityInfo.go_EquipEff = UIUtil::GetFromTemplate(badge, GetDeckEffectUI());
  }
  UIUtil::SetActive(abilityInfo.go_EquipEff, bActive);
}

void TeamAbilityUnitUI::ShowIcon(const Ptr<Atlas>& atlas, std::string_view name, float scale) {
  if (!abilityInfo.sprite_Icon) return;
  abilityInfo.sprite_Icon->atlas = atlas;
  // The scale is set at each call because team logos at 0.8 and ability icons at 1 share this
  // sprite.
  UIUtil::SetSprite(abilityInfo.sprite_Icon, name, true)->object().localScale = {scale, scale, 1};
}

// Goes by the rows of the badge, not by the stats: with three rows and two stats the third row is
// hidden, and stats beyond the last row are not shown.
void TeamAbilityUnitUI::ShowStatLines(std::span<const AddStatData> stats) {
  for (size_t i = 0; i < addStat.size(); ++i) {
    std::string line = i < stats.size() ? TeamAbility::Utility::GetAddStat(stats[i]) : "";
    UIUtil::SetActive(UIUtil::SetLabel(addStat[i].label_Addstat, line), !line.empty());
  }
}

}  // namespace Unit
