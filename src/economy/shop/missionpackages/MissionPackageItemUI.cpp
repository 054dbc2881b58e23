#include "economy/shop/missionpackages/MissionPackageItemUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "economy/items/widgets/MissionItemUI.h"
#include "economy/shop/PurchaseMessages.h"
#include "economy/shop/missionpackages/MissionPackageManager.h"
#include "economy/shop/missionpackages/MissionPackagePurchaseBoxUI.h"
#include "economy/shop/tiles/GoodsPriceUI.h"
#include "engine/scene/FieldList.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/look/AppAtlas.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Shop/Item/MissionPackageItem", MissionPackageItemUI)

using Manage::Utility::GetStringFormat;
using StepState = MissionPackage_StepState;

void MissionPackageItemUI::Describe(Fields& f) {
  FIELDS(sprite_PackageImage, sprite_PackageEmblem, sprite_ProgressBG, label_PackageTitle, label_PackageDesc,
         label_VaildDay, label_PackageProgress, btn_Purchase, uiPrice, steps);
  METHOD(OnClickPurchase);
}

int MissionPackageItemUI::UID() const { return packageData->UID(); }

void MissionPackageItemUI::Apply(const Ptr<MissionPackageData>& data) {
  packageData = data;
  const ShopDirectDefineData& define = data->defineTBLData;
  UIUtil::SetLabel(label_PackageTitle, define.packageNameStringID);
  UIUtil::SetLabel(label_PackageDesc, define.missionTextStringID);
  AppAtlas::Utility::SetMissionPackageEmblemAtlas(sprite_PackageImage, define.packageImageName);
  AppAtlas::Utility::SetMissionPackageEmblemAtlas(sprite_PackageEmblem, define.packageEmblemName);
  ShowPurchase();
  ShowTime();
  for (int index = 0; const Ref<MissionItemUI>& row : steps) {
    UIUtil::SetActive(row, HasIndex(data->lstTBLData, index));
    if (HasIndex(data->lstTBLData, index)) ShowStep(data->lstTBLData[index], *row);
    ++index;
  }
}

void MissionPackageItemUI::ShowPurchase() {
  constexpr StringId kStepsOf{936415}, kAllReceived{936417};
  const PackagePurchaseData& purchase = packageData->purchaseData;
  UIUtil::SetActive(btn_Purchase, !purchase.isPurchased);
  UIUtil::SetActive(sprite_ProgressBG, purchase.isPurchased);
  if (!purchase.isPurchased) return uiPrice->Apply(packageData->goodsData);
  bool isComplete = packageData->isCompletedMission();
  UIUtil::SetColor(sprite_ProgressBG, isComplete ? UIColor(77, 182, 64) : UIColor(255, 192, 0));
  UIUtil::SetLabel(label_PackageProgress,
                   isComplete ? Text(kAllReceived)
                              : GetStringFormat(kStepsOf, purchase.btCurrentRecvCount, Count(packageData->lstTBLData)));
}

void MissionPackageItemUI::ShowTime() {
  constexpr StringId kOver{936420}, kIsOver{936421};
  if (!packageData) return;
  const ShopDirectDefineData& define = packageData->defineTBLData;
  const PackagePurchaseData& purchase = packageData->purchaseData;
  if (!purchase.isPurchased) {
    UIUtil::SetLabel(label_VaildDay, GetStringFormat(define.packageValidDayStringID, define.packageValidDay));
  } else if (TimeSpan left = purchase.expireTime.remainTime(); left > TimeSpan()) {
    UIUtil::SetLabel(label_VaildDay,
                     Manage::Utility::GetRemainTimeText(left, {{936411}, {936418}, {936419}, {936075}}));
  } else {
    UIUtil::SetLabel(label_VaildDay, kOver);
    UIUtil::SetLabel(label_PackageDesc, kIsOver);
  }
}

void MissionPackageItemUI::ShowStep(const ShopDirectListData& step, MissionItemUI& row) {
  constexpr StringId kStep{936410}, kReached{936408}, kReceived{936014};
  StepState state = MissionPackageManager::Inst().IsEnableTakeMissionReward(UID(), step.missionStep);
  bool isReady = state == StepState::Ready_Reward || state == StepState::Ready_Over;
  int before = step.missionAddClearCondition - step.missionClearCondition, goal = step.missionClearCondition;
  int count = std::max(0, packageData->purchaseData.nCurrentAchievementCount - before);
  row.Apply({.title = GetStringFormat(step.missionNameStringID, step.missionClearCondition),
             .desc = GetStringFormat(kStep, step.missionStep),
             .rewards = {{step.missionRewardItemID, step.missionRewardItemCount}},
             .count = count,
             .goal = goal,
             .state = isReady                        ? MissionState::Reward
                      : state == StepState::Complete ? MissionState::Complete
                                                     : MissionState::Doing,
             .isLink = false,
             .progress = isReady                        ? Text(kReached)
                         : state == StepState::Complete ? Text(kReceived)
                                                        : Format("{0} / {1}", count, goal),
             .isLocked = state == StepState::Lock || state == StepState::NotPurchase},
            {this, [this, step] { OnClickStep(step); }});
}

void MissionPackageItemUI::OnClickStep(const ShopDirectListData& step) {
  constexpr StringId kTitle{936403}, kEarlierFirst{936414};
  if (MissionPackageManager::Inst().IsEnableTakeMissionReward(UID(), step.missionStep) == StepState::Ready_Over) {
    MessageBoxUI::Open({.notiType = NotiType::Alert, .title = kTitle, .msg = kEarlierFirst});
    return;
  }
  Net::GProtocol::OnSend_R_MISSION_PRODUCT_RECV(UID(), step.missionStep);
}

void MissionPackageItemUI::OnClickPurchase() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  MissionPackagePurchaseBoxUI::Open(packageData);
}
