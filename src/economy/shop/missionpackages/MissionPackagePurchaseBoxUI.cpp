#include "economy/shop/missionpackages/MissionPackagePurchaseBoxUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "economy/items/ItemToolTip.h"
#include "economy/shop/missionpackages/MissionPackageManager.h"
#include "economy/shop/tiles/GoodsPriceUI.h"
#include "economy/shop/withdrawal/WithdrawalButton.h"
#include "economy/store/PurchaseManager.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Shop/MissionPackagePurchaseBoxUI", MissionPackagePurchaseBoxUI)

using Manage::Utility::GetStringFormat;

void MissionPackagePurchaseBoxUI::Open(const Ptr<MissionPackageData>& data) {
  auto box = MainUI::ActiveUI<MissionPackagePurchaseBoxUI>(UI::MissionPackagePurchaseBoxUI,
                                                           "Shop/MissionPackagePurchaseBoxUI");
  if (box) box->Apply(data);
}

void MissionPackagePurchaseBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(label_Desc, uiPrice, go_WithdrawalGroup, rewards);
  METHOD(OnOk);
}

void MissionPackagePurchaseBoxUI::Apply(const Ptr<MissionPackageData>& data) {
  constexpr StringId kWouldYouLike{936406}, kStep{936410};
  packageData = data;
  UIUtil::SetLabel(label_Desc,
                   GetStringFormat(kWouldYouLike, Manage::Utility::GetString(data->defineTBLData.packageNameStringID)));
  uiPrice->Apply(data->goodsData);
  go_WithdrawalGroup->Show();
  for (int index = 0; const Ref<Object>& cell : rewards) {
    bool hasStep = HasIndex(data->lstTBLData, index);
    UIUtil::SetActive(cell, hasStep);
    if (hasStep) {
      const ShopDirectListData& step = data->lstTBLData[index];
      UIUtil::SetLabel(cell, "label_Step", GetStringFormat(kStep, step.missionStep));
      auto item = cell->GetInChildren<Unit::ItemUnitUI>();
      item->SetToolTip(&ItemToolTip::Inst());
      item->Apply({step.missionRewardItemID, step.missionRewardItemCount}, false);
    }
    ++index;
  }
}

void MissionPackagePurchaseBoxUI::OnOk() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  PurchaseManager::Purchase(packageData->goodsData);
}
