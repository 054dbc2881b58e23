/*
 * Fills the panel for one card: the card itself, its stats with and without training, and the
 * bonus that training gives to its kind. Apply runs the three steps in turn and needs a card, as
 * it dereferences the pointer. The gain from training is found by asking for each stat twice with
 * different sets of layers.
 */
#include "team/growth/training/panels/PlayerTrainingInfoUI.h"

#include "app/text/TextUtility.h"
#include "cards/PlayerBase.h"
#include "cards/growth/ManageTrainingFunctionTBL.h"
#include "cards/growth/UpgradeUtility.h"
#include "cards/utility/StatUtility.h"
#include "cards/widgets/CardUI.h"
#include "cards/widgets/PlayerStatUI.h"
#include "ui/controls/ToolTip.h"
#include "ui/screens/UIUtil.h"

COMPONENT(PlayerTrainingInfoUI)

using Manage::Utility::GetStringFormat;

namespace {

/// The id of the text for the bonus. The texts for the tooltip's lines follow, one for each grade.
constexpr int kBonusText = 940695;

std::string GetBonusTooltipString(const ManageTrainingFunctionData& row) {
  // The text follows from the grade: grade 1 uses 940696, grade 2 uses 940697.
  return GetStringFormat(kBonusText + ToInt(row.trainingResult), row.resultValue, row.addValue);
}

std::string_view GetBonusSpriteColor(TrainingGrade grade) {
  // The grade itself is the index, so the first colour is for a card without a bonus.
  static constexpr std::array kColors{"505050", "b06352", "ffd454", "1c8ff0", "e12b2b"};
  return At(kColors, grade);
}

}  // namespace

void PlayerTrainingInfoUI::Describe(Fields& f) {
  FIELDS(titleText, label_Title, label_BDesc, card, go_Release, statInfo, sprite_Bonus, toolTip);
}

void PlayerTrainingInfoUI::Apply(const Ptr<PlayerBase>& player) {
  UIUtil::SetLabel(label_Title, titleText);
  SetPlayerCardInfo(player);
  SetTrainingStatInfo(*player);
  SetBonusStatInfo(*player);
}

void PlayerTrainingInfoUI::SetPlayerCardInfo(const Ptr<PlayerBase>& player) {
  card->Apply(player);
  // The callback is read here and also decides whether the release mark shows, so it must be set
  // before Apply.
  card->onClickUID = onReleaseCardItem;
  go_Release->SetActive(bool(onReleaseCardItem));
}

void PlayerTrainingInfoUI::SetTrainingStatInfo(const PlayerBase& player) {
  using enum StatusCategory;
  Bit32Flag noneTrainingFlag;
  // These are the layers that count without training. The second set adds Training alone, so any
  // difference between the two values comes from training.
  for (StatusCategory layer : {Base, Equip, Enchant, Rank, Awakening, StatsTransfer, Potential})
    noneTrainingFlag.Active(ToInt(layer));
  Bit32Flag addTrainingFlag = noneTrainingFlag;
  addTrainingFlag.Active(ToInt(Training));

  for (int place = 0; UnitEnum::PlayerStat listed : Unit::ListedStats(player.isPitcher())) {
    // Rows are filled in the order of ListedStats, so the layout needs a row for each listed stat.
    const StatRow& row = At(statInfo, place++);
    PlayerAddStat stat = TeamManage::Upgrade::Utility::ConvertToAddStat(listed);
    int without = player.GetStat(stat, noneTrainingFlag), with = player.GetStat(stat, addTrainingFlag);
    UIUtil::SetLabel(row.label_Name, Manage::Utility::GetAddStatName(stat));
    UIUtil::SetLabel(row.label_Value, std::to_string(without));
    // Shows the new total, not the gain: 80 without and 85 with training gives "85". Equal values
    // leave the label blank.
    UIUtil::SetLabel(row.label_Trained, with != without ? std::to_string(with) : "");
  }
}

void PlayerTrainingInfoUI::SetBonusStatInfo(const PlayerBase& player) {
  auto functions = ManageTrainingFunctionTBL::GetKindData(player.cardKind());
  // A kind of card without bonus rows has no bonus to show, so its sprite is hidden.
  UIUtil::SetActive(sprite_Bonus, !functions.empty());
  if (functions.empty()) return;

  std::string lines;
  for (const ManageTrainingFunctionData* row : functions)
    lines += (lines.empty() ? "" : "\n") + GetBonusTooltipString(*row);
  toolTip->SetString(lines);
  const ManageTrainingFunctionData* bonus = ManageTrainingFunctionTBL::GetBonus(player.cardKind(), player.training);
  // A missing bonus and one that adds 0 both show "-", but the latter still colours the sprite by
  // its grade.
  UIUtil::SetLabel(label_BDesc, bonus && bonus->addValue > 0 ? GetStringFormat(kBonusText, bonus->addValue) : "-");
  UIUtil::SetColor16(sprite_Bonus, GetBonusSpriteColor(bonus ? bonus->trainingResult : TrainingGrade::None));
}
