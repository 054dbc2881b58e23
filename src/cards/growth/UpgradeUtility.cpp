/*
 * Stateless helpers for the screens that grow cards. They turn amounts into percentages and event
 * rates into text, read what the user owns, and look up the names, colours, icons and costs of
 * training. Balances and table rows are fetched anew on each call. A grade or phase that isn't
 * found gives a neutral result, such as 0, an empty text, grey or null, so callers can pass one
 * without a check of their own.
 */
#include "cards/growth/UpgradeUtility.h"

#include "app/text/TextUtility.h"
#include "cards/PlayerBase.h"
#include "cards/growth/ManageTrainingResetTBL.h"
#include "cards/growth/ManageTrainingStepTBL.h"
#include "cards/utility/ItemUtility.h"
#include "cards/utility/StatUtility.h"
#include "cards/widgets/PlayerStatUI.h"
#include "engine/ui/Tween.h"
#include "net/NetworkManager.h"
#include "ui/look/ContentsColorTBL.h"
#include "ui/screens/UIUtil.h"
#include "user/UserBase.h"
#include "user/items/ItemManager.h"

namespace TeamManage::Upgrade::Utility {

// The early return avoids a division by zero. The product is taken in 128 bits, because a large
// amount times 10000 overflows 64. Integer division cuts the result before it becomes a double:
// 99999 of 100000 gives 9999, so 99.99, and 100 appears only once everything is gathered.
double PercentOf(int64_t gathered, int64_t required) {
  if (required <= 0) return 0;
  return static_cast<double>(__int128{std::clamp<int64_t>(gathered, 0, required)} * 10000 / required) / 100;
}

std::string EventLines(std::initializer_list<std::pair<int, int>> events) {
  std::vector<std::string> lines;
  for (auto [text, rate] : events) {
    if (rate > 0) lines.push_back(Manage::Utility::GetStringFormat(text, rate));
  }
  return Join(lines, "\n");
}

Category CategoryOf(const PlayerBase& card) {
  if (card.IsIncludeToRoster(1)) return Category::RosterA;
  return card.IsIncludeToRoster(2) ? Category::RosterB : Category::NonRoster;
}

int64_t OwnedAmount(int itemID) {
  switch (Manage::Utility::GetItemCategoryByID(itemID)) {
    case ITEM_EFFECT_CATEGORY::GameMoney:
      return UserBase::Inst().GetMoney(E_GAME_MONEY::eGM_POINT);
    case ITEM_EFFECT_CATEGORY::Cash:
      return UserBase::Inst().GetMoney(E_GAME_MONEY::eGM_CASH);
    case ITEM_EFFECT_CATEGORY::Mileage:
      return UserBase::Inst().GetMoney(E_GAME_MONEY::eGM_MILEAGE);
    case ITEM_EFFECT_CATEGORY::TrainingPoint:
      return UserBase::Inst().trainingPoint.Get();
    default:
      return ItemManager::Inst().GetItemCount(itemID);
  }
}

bool IsConnectionLost() { return NetworkManager::Inst().IsReconnect(SERVER_TYPE::GSERVER); }

void SetBlinking(Widget& widget, bool value, float seconds) {
  constexpr float kFaintest = 0.1f;
  // An earlier fade is stopped and the widget made opaque first; otherwise it would keep whatever
  // alpha the fade had reached.
  UIUtil::SetEnable(widget.object().Get<TweenAlpha>(), false);
  widget.color.a = 1;
  if (value) TweenAlpha::Begin(widget.object(), seconds, kFaintest, Ease::InOut)->repeat = Repeat::PingPong;
}

PlayerAddStat ConvertToAddStat(UnitEnum::PlayerStat stat) { return Unit::ConvertTo(stat); }

std::array<PlayerAddStat, 7> RoleStats(bool isPitcher) {
  // ListedStats must give no more than seven stats, since the transform runs to the end of its
  // input.
  std::array<PlayerAddStat, 7> stats;
  std::ranges::transform(Unit::ListedStats(isPitcher), stats.begin(), ConvertToAddStat);
  return stats;
}

std::string GetStatName(TrainingStat type) {
  constexpr StringId kRandom{925662};
  if (type == TrainingStat::A_Random) return Manage::Utility::GetString(kRandom);
  // The cast goes by number, so both enums must number the stats alike.
  return Manage::Utility::GetAddStatName(PlayerAddStat{ToInt(type)});
}

Text GetTrainingGradeName(TrainingGrade grade) {
  static constexpr std::array kNames{925649, 925648, 925647, 925646};
  // The names begin at Nomal, so the grade's distance from it is the index.
  int index = ToInt(grade) - ToInt(TrainingGrade::Nomal);
  return HasIndex(kNames, index) ? Text(StringId{kNames[index]}) : Text();
}

Color GetColor_TrainingGrade(TrainingGrade grade, bool isAlpha) {
  using enum ContentsColorData::Color_Grade;
  // The four grades borrow the colours of C, A, S and SS, skipping B. Anything else becomes dark
  // grey.
  static constexpr std::array kColors{C, A, S, SS};
  int index = ToInt(grade) - ToInt(TrainingGrade::Nomal);
  Color color = HasIndex(kColors, index) ? ContentsColorTBL::GetColor_Grade(kColors[index]) : Color::Bytes(80, 80, 80);
  if (isAlpha) color.a = 100 / 255.f;
  return color;
}

Ptr<Texture> GetTexture_TrainingIcon(bool isPitcher, TrainingPhase phase) {
  const TrainingStepData* step = ManageTrainingStepTBL::Find(isPitcher, phase);
  return step ? Manage::Utility::GetItemIcon(step->iconName) : nullptr;
}

int GetResetCostByTrainingPhase(TrainingPhase phase) {
  const TrainingResetData* row = ManageTrainingResetTBL::Find(phase);
  return row ? row->cash : 0;
}

int GetOriginTrainingPoint(bool isPitcher, TrainingPhase phase) {
  const TrainingStepData* step = ManageTrainingStepTBL::Find(isPitcher, phase);
  return step ? step->point : 0;
}

bool IsPossibleTrainingReset(const Ptr<PlayerBase>& pb, TrainingPhase phase) {
  return pb && pb->training.GetGrade(phase) != TrainingGrade::None;
}

}  // namespace TeamManage::Upgrade::Utility
