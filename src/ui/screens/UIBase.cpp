#include "ui/screens/UIBase.h"

#include "app/helpers/GameObjectUtil.h"

COMPONENT(UIBase)

Ref<Object> UIBase::MakeCopy(const Ref<Object>& uiParent, const UIResc& uiResc) {
  if (!uiParent) {
    Log::Warning("[UI] parent isn't exists!");
    return {};
  }
  Ref<Object> copy = Instantiate(uiResc.GetObject(), uiParent);
  if (!GameObjectUtil::AttachObjectEx(uiParent, copy)) Log::Warning("[UI] object instant is failed!");
  return copy;
}

void UIBase::SetUp(const Ref<UIBase>& screen, Object& copy, bool active) {
  if (!screen) {
    Log::Warning("[UI] component isn't exists! : {0}", copy.name);
    return Destroy(copy);
  }
  screen->Init();
  if (screen) screen->SetActive(active);
}
