#include "economy/shop/missionpackages/MissionPackageBoxUI.h"

#include "app/helpers/GameObjectPool.h"
#include "economy/shop/missionpackages/MissionPackageItemUI.h"
#include "economy/shop/missionpackages/MissionPackageManager.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ScrollView.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Shop/MissionPackageBoxUI", MissionPackageBoxUI)

void MissionPackageBoxUI::Describe(Fields& f) { FIELDS(uiScrollView, list, itemPrefab, label_Empty); }

void MissionPackageBoxUI::Init() { pool = GameObjectPool::MakeComponent(object(), itemPrefab, 1, 1); }

void MissionPackageBoxUI::Apply() {
  pool->Remove(list);
  items.clear();
  for (const auto& package : MissionPackageManager::Inst().GetMissionPackageList()) {
    items.push_back(pool->AddChild(list)->Get<MissionPackageItemUI>());
    items.back()->Apply(package);
  }
  UIUtil::SetActive(label_Empty, items.empty());
  uiScrollView->ResetPosition();
}

void MissionPackageBoxUI::Refresh(int uid, int /*step*/) {
  for (const Ref<MissionPackageItemUI>& item : items) {
    if (item->UID() == uid) item->Refresh();
  }
}
