#include "social/missions/achievements/AchievementUI.h"

#include "app/helpers/GameObjectPool.h"
#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "engine/ui/ScrollView.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Mission/AchievementUI", AchievementUI)

void AchievementUI::Describe(Fields& f) {
  FIELDS(label_rewardablecount, label_totalcount, Btn_AllReceive, Scroll, rowTemplate, detailInfo);
  METHOD(AllReceive);
}

void AchievementUI::Init() {
  pool = GameObjectPool::MakeComponent(object(), rowTemplate);
  Btn_AllReceive->SetEnabled(false);
  detailInfo->Hide();
}

bool AchievementUI::Shuts() {
  if (!detailInfo->isActive()) return false;
  detailInfo->Hide();
  return true;
}

void AchievementUI::Apply(Callback<int, int> rewardAction, Callback<> allRewardAction) {
  detailInfo->rewardAction = std::move(rewardAction);
  AllRewardAction = std::move(allRewardAction);
  const auto& achievements = AchievementManager::Inst().m_achieveList;
  if (!achievements.empty()) Apply(Type::Large, achievements.begin()->second);
}

void AchievementUI::Apply(Type type, const Ptr<AchievementData>& data) {
  for (; type != Type::Max; type = Type(ToInt(type) + 1)) {
    Ref<ScrollView> column = At(Scroll, type);
    pool->Remove(column->content());
    for (const auto& entry : AchievementManager::Inst().GetAchievementDataByGroup(type, *data)) {
      auto item = pool->AddChild(column->content())->Get<AchievementItem>();
      item->Apply(type, entry, {this, &AchievementUI::onSelect});
      item->Select(data);
    }
    column->ResetPosition();
  }
  detailInfo->Hide();
}

std::vector<Ref<AchievementItem>> AchievementUI::ItemsOf(Type type) const {
  return At(Scroll, type)->content()->GetAllInChildren<AchievementItem>();
}

void AchievementUI::onSelect(Type type, const Ptr<AchievementData>& data) {
  for (const auto& item : ItemsOf(type)) item->Select(data);
  type == Type::Small ? detailInfo->Apply(data) : Apply(Type(ToInt(type) + 1), data);
}

void AchievementUI::Refresh() {
  constexpr int kCompleted = 952008;
  const AchievementManager& achievements = AchievementManager::Inst();
  for (Type type : {Type::Large, Type::Middle, Type::Small}) {
    for (const auto& item : ItemsOf(type)) item->Refresh();
  }
  UIUtil::SetLabel(label_rewardablecount, std::to_string(achievements.RewardableCount));
  Btn_AllReceive->SetEnabled(achievements.RewardableCount > 0);
  UIUtil::SetLabel(label_totalcount,
                   Manage::Utility::GetStringFormat(
                       kCompleted, Format("{0} / {1}", achievements.CompelteCount, achievements.TotalCount)));
  detailInfo->Refresh();
  if (!detailInfo->isClaimable()) detailInfo->Hide();
}

void AchievementUI::AllReceive() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  AllRewardAction();
}
