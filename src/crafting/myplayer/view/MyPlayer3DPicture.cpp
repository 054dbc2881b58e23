/*
 * Lends the shared 3D view to one picture at a time and shows what its camera draws. `Show` claims
 * the view by making this object its input area, and `Hide` and `OnLateUpdate` act only while that
 * claim holds.
 */
#include "crafting/myplayer/view/MyPlayer3DPicture.h"

#include "cards/equipment/TeamUniformTBL.h"
#include "crafting/myplayer/MyPlayerManager.h"
#include "crafting/myplayer/view/MyPlayerCameraDataTBL.h"
#include "engine/draw/Texture.h"
#include "engine/scene/World.h"
#include "engine/ui/Picture.h"
#include "engine/ui/Screen.h"
#include "engine/ui/TouchArea.h"
#include "user/UserBase.h"

COMPONENT(MyPlayer3DPicture)

void MyPlayer3DPicture::AddCompanions() {
  object().GetOrAdd<Picture>();
  object().GetOrAdd<TouchArea>()->keepsDrag = true;
}

void MyPlayer3DPicture::Show(SceneType sceneType) {
  const Ptr<MyPlayerBase>& card = MyPlayerManager::Inst().myplayer;
  if (!card) return;
  if (!view_) FindView();
  view_->SetInputArea(&object());
  FitPicture();
  view_->SetActive(true);
  isShowing_ = true;

  // Resetting first makes the view forget the last motion, so that the calls below start one
  // again.
  view_->ResetValue();
  view_->Initialize(TeamUniformTBL::GetUniformID(UserBase::Inst().TeamNo()), sceneType);
  if (sceneType != SceneType::GROW) return view_->ApplyModel(*card);
  view_->ApplyModel_Grow(*card);
  view_->Apply3DPosRot(MyCostumeType::POSITION_SIDE, card->costumeDataValue.GetValue(MyCostumeType::HEIGHT));
}

void MyPlayer3DPicture::Hide() {
  // The flag is cleared in any case, so a second call does nothing. A picture that has lost the
  // view to another one must not switch it off.
  if (!std::exchange(isShowing_, false) || !view_ || !view_->IsShownBy(object())) return;
  view_->StopAnimation();
  view_->ResetValue();
  view_->SetActive(false);
}

void MyPlayer3DPicture::FindView() {
  view_ = World::Inst().Find<MyPlayer3DModelUI>();
  if (!view_) view_ = Instantiate(UIResc("MyPlayer/3DModelRoot").GetObject())->Get<MyPlayer3DModelUI>();
}

void MyPlayer3DPicture::FitPicture() {
  Ref<Picture> picture = object().Get<Picture>();
  // A box of 200 by 100 units at 1.5 pixels per unit needs 300 by 150 pixels. The minimum of 1
  // avoids an empty texture.
  glm::ivec2 pixels = glm::max(Vec2(picture->width(), picture->height()) * Screen::pixelsPerUnit(), Vec2(1));
  if (!picture->texture || picture->texture->size() != pixels) picture->texture = Texture::Blank(object().name, pixels);
  view_->SetCamTargetTexture(picture->texture);
}

void MyPlayer3DPicture::OnLateUpdate() {
  if (isShowing_ && view_ && view_->IsShownBy(object())) FitPicture();
}
