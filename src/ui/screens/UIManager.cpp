#include "ui/screens/UIManager.h"

#include "app/helpers/GameObjectUtil.h"
#include "engine/ui/Camera.h"

COMPONENT(UIManager)

void UIManager::Init() {
  uiCamera = object().GetInChildren<Camera>();
  if (!uiCamera) uiCamera = object().GetInParents<Camera>();
  if (!uiCamera && uiMainMgr) uiCamera = uiMainMgr->uiCamera;
  if (!uiCamera) Log::Info("[UI] camera({0}) find failed!", object().name);
  if (!isValid()) Log::Info("[UI] groupUI({0}) init failed!", object().name);
}

void UIManager::Clear() {
  for (int i = 0; i < Count(uiBases); ++i) {
    if (Ref<UIBase> screen = At(i)) screen->Clear();
  }
  uiBases.clear();
  uiCamera = nullptr;
}

bool UIManager::Shuts() {
  for (int i = 0; i < Count(uiBases); ++i) {
    if (Ref<UIBase> screen = At(i); screen && screen->isActive() && screen->Shuts()) return true;
  }
  return false;
}

void UIManager::ShutsAll() {
  for (int i = 0; i < Count(uiBases); ++i) {
    if (Ref<UIBase> screen = At(i); screen && screen->isActive()) screen->Shuts();
  }
}

void UIManager::SetActive(bool value, int index) {
  if (Ref<UIBase> screen = At(index)) screen->SetActive(value);
}

void UIManager::SetActiveAll(bool value) {
  for (int i = 0; i < Count(uiBases); ++i) SetActive(value, i);
}

void UIManager::Remove(int index) {
  if (!At(index)) return;
  Ref<UIBase> screen = std::exchange(uiBases[index], nullptr);
  Guarded(screen->object().name, [&] { screen->Clear(); });
  if (screen) Destroy(screen->object());
}

Ref<Object> UIManager::FindObject(const UIResc& uiResc) {
  Ref<Object> found = object().Find(uiResc.uiName);
  if (!found) Log::Info("[UI] object({0}) find failed!", uiResc.uiName);
  return found;
}

Ref<Object> UIManager::MakeObject(const UIResc& uiResc) {
  Ref<Object> copy = MakeOBJ(uiResc);
  if (!copy) Log::Info("[UI] object({0}) load failed!", uiResc.uiName);
  return copy;
}

void UIManager::Put(int index, const Ref<UIBase>& screen, const Ref<Object>& uiParent, bool active, bool staticUI) {
  Ref<Object> parent = uiParent ? uiParent : object();
  if (!screen->object().IsUnder(*parent)) GameObjectUtil::AttachObjectEx(parent, screen->object());
  if (Ref<UIBase> former = At(index); former && !screen->object().IsUnder(former->object())) Remove(index);
  uiBases[index] = screen;
  screen->Init();
  if (screen) screen->SetActive(active);
  if (screen) screen->SetStatic(staticUI);
}
