#include "ui/screens/UIResc.h"

#include "app/assets/AssetLoader.h"
#include "engine/layout/Template.h"
#include "ui/screens/UIBase.h"

UIResc::UIResc(const Ref<UIBase>& screen) : uiName(screen ? screen->object().name : ""), uiBase(screen) {}

Ref<Object> UIResc::GetObject() const {
  if (uiBase) return uiBase->object();
  if (uiName.empty()) return {};
  if (Ref<Object> delivered = isResc ? nullptr : AssetLoader::LoadAsset<Object>(uiName)) return delivered;
  Ref<Object> builtIn = LoadTemplate(uiName);
  if (!builtIn) Log::Warning("[UI] resource load is failed! : {0}", uiName);
  return builtIn;
}
