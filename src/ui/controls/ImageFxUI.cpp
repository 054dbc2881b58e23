/*
 * Shows one effect at a time on the layer held in `main`. Active builds the effect and then starts
 * a timer that ends in OnBreak; Break takes the same way out early. OnBreak destroys the effect
 * and then calls the stored callback.
 */
#include "ui/controls/ImageFxUI.h"

#include "app/helpers/GameObjectUtil.h"
#include "app/helpers/InactiveTimer.h"
#include "engine/ui/Panel.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/UIManager.h"

Ref<Object> ImageFxUI::Create(int depth) {
  Ref<Object> layer = Object::Create("ImageFxUI");
  layer->Add<Panel>()->SetDepth(depth);
  layer->Add<ImageFxUI>();
  return layer;
}

bool ImageFxUI::Active(const UIResc& rcImageFx, float activeTime, Callback<> onEvent) {
  if (!main || !main->SetImageFx(rcImageFx)) return false;
  main->SetActiveTime(activeTime < 0 ? MessageUI::StandardTime() : activeTime, std::move(onEvent));
  return true;
}

void ImageFxUI::Break() {
  if (main) main->OnBreak();
}

bool ImageFxUI::SetImageFx(const UIResc& rcImageFx) {
  // The new effect is made before the old one is ended, so a failure here leaves the old effect
  // and its callback untouched.
  Ref<Object> effect = UIManager::MakeOBJ(rcImageFx);
  if (!effect) return false;
  OnBreak();
  Destroy(goImageFx);  // `OnBreak` may have begun another effect.
  goImageFx = effect;
  GameObjectUtil::AttachObjectEx(object(), effect);
  SetActive(true);
  return true;
}

void ImageFxUI::SetActiveTime(float seconds, Callback<> onEnd) {
  // This replaces the earlier callback, which must have been called by then; in Active, SetImageFx
  // sees to that through OnBreak.
  onEvent = std::move(onEnd);
  InactiveTimer::Active(object(), seconds, {this, &ImageFxUI::OnBreak}, true);
}

void ImageFxUI::OnBreak() {
  Destroy(goImageFx);
  onEvent.CallOnce();
}
