/*
 * Fills seven rows with a card's stat bonuses and the resulting totals. ApplyPlayer clears and
 * labels the rows, SetAddStat fills them all through SetBuffStat, and SetUI changes a single row.
 * The totals build on `player`, which ApplyPlayer and the card overload of SetAddStat store, so
 * one of them should run before the other calls. `UItype` decides how a row without a bonus looks.
 */
#include "cards/widgets/PlayerBuffStatUI.h"

#include "app/helpers/Debug.h"
#include "cards/PlayerBase.h"
#include "cards/utility/StatUtility.h"
#include "cards/widgets/PlayerStatUI.h"
#include "league/GameGlobal.h"
#include "ui/screens/UIUtil.h"

COMPONENT(PlayerBuffStatUI)

namespace {

// Blue marks a loss; zero and gains share the red.
UIColor ColorOf(int bonus) { return bonus < 0 ? UIColor(0, 113, 187) : UIColor(150, 0, 0); }

}  // namespace

PlayerAddStat PlayerBuffStatUI::ConvertTypeToStat(AddStatType type) {
  // `Max` means that no stat matches; the error is logged and a batter's stat is returned, so
  // callers always get a usable value.
  if (PlayerAddStat stat = Manage::Utility::GetPlayerAddState(type); stat != PlayerAddStat::Max) return stat;
  Debug::LogErrorFormat("[ConvertTypeToStat]  type : {0}", NameOf(type));
  return PlayerAddStat::B_LContact;
}

int PlayerBuffStatUI::ConvertTypeToIndex(AddStatType type) {
  PlayerAddStat stat = Manage::Utility::GetPlayerAddState(type);
  for (int row = 0; row < kRows; ++row) {
    // Both lists are searched row by row, so a stat found in both gives the lower row. An unknown
    // type is logged and gives row 0.
    for (bool isPitcher : {true, false}) {
      if (Unit::ConvertTo(Unit::ListedStats(isPitcher)[row]) == stat) return row;
    }
  }
  Debug::LogErrorFormat("[ConvertTypeToIndex]  type : {0}", NameOf(type));
  return 0;
}

void PlayerBuffStatUI::Describe(Fields& f) { FIELDS(UItype, statItem); }

void PlayerBuffStatUI::OnCreate() {
  for (int row = 0; row < kRows; ++row) {
    // A row that the layout lacks keeps null widgets.
    if (!statItem[row]) continue;
    stateColor[row] = statItem[row]->Find<Sprite>("Sprite_stateColor");
    itemValue[row] = statItem[row]->Find<Label>("Label_item");
    buffaddValue[row] = statItem[row]->Find<Label>("Label_buff");
  }
  // Index 0 is the place at creation, index 1 lies 6.07 to its left for use without a bonus.
  position = {object().localPosition, object().localPosition - Vec3(6.07f, 0, 0)};
}

void PlayerBuffStatUI::ApplyPlayer(const Ptr<PlayerBase>& pBase) {
  SetDef();
  player = pBase;
  if (auto list = object().Get<Unit::PlayerStatUI>()) list->SetTypes(Unit::ListedStats(pBase && pBase->isPitcher()));
}

void PlayerBuffStatUI::SetDef() {
  object().localPosition = position[0];
  for (int row = 0; row < kRows; ++row) {
    UIUtil::SetActive(UIUtil::SetLabel(itemValue[row], "-"), true);
    UIUtil::SetActive(stateColor[row], false);
    UIUtil::SetActive(buffaddValue[row], false);
  }
}

void PlayerBuffStatUI::SetAddStat(const Ptr<PlayerBase>& card, const StatUnit* statUnit) {
  player = card;
  // A null card counts as a pitcher, with base values of 0.
  SetAddStat(statUnit, !card || card->isPitcher());
}

void PlayerBuffStatUI::SetAddStat(const StatUnit* statUnit, bool bPitcher) {
  object().localPosition = position[statUnit ? 0 : 1];
  for (int row = 0; row < kRows; ++row) {
    PlayerAddStat stat = Unit::ConvertTo(Unit::ListedStats(bPitcher)[row]);
    int bonus = statUnit ? statUnit->Get(stat) : 0, base = player ? player->GetStat(stat) : 0;
    // Only the total is capped: base 95 and bonus 10 under a limit of 100 give 100, while the
    // bonus still reads +10.
    SetBuffStat(row, bonus, std::min(base + bonus, TruncToInt(GameGlobal::maxStatusLimit())));
  }
}

void PlayerBuffStatUI::SetBuffStat(int index, int bonus, int total) {
  bool isPreview = UItype == Type::previewpopup;
  UIUtil::SetColor(stateColor[index], ColorOf(bonus));
  UIUtil::SetActive(stateColor[index], isPreview || bonus != 0);
  // A bonus of 5 reads "+5" and -3 reads "-3". Zero reads "-" in the preview and "0" elsewhere,
  // where the total and the colour mark are hidden as well.
  std::string value = isPreview && bonus == 0 ? "-" : Format(bonus > 0 ? "+{0}" : "{0}", bonus);
  UIUtil::SetActive(UIUtil::SetLabel(itemValue[index], value), true);
  if (isPreview && bonus < 0) return;
  UIUtil::SetLabel(buffaddValue[index], bonus == 0 ? "-" : std::to_string(total));
  UIUtil::SetActive(buffaddValue[index], isPreview || bonus != 0);
}

void PlayerBuffStatUI::SetUI(int index, const AddStatData& data) {
  // Needs a stored `player`, and `index` must be from 0 to 6.
  int total = data.statValue + player->GetStat(ConvertTypeToStat(data.statType));
  UIUtil::SetColor(At(stateColor, index), ColorOf(data.statValue));
  UIUtil::SetActive(stateColor[index], true);
  UIUtil::SetActive(UIUtil::SetLabel(buffaddValue[index], std::to_string(total)), true);
}
