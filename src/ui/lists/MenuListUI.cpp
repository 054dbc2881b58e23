#include "ui/lists/MenuListUI.h"

#include "app/helpers/GameObjectPool.h"
#include "app/sound/AppSound.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/BackKey.h"
#include "engine/ui/Input.h"
#include "engine/ui/Panel.h"
#include "engine/ui/TouchArea.h"
#include "engine/ui/Tween.h"
#include "engine/ui/Widget.h"
#include "ui/screens/MainUI.h"

namespace Unit {

COMPONENT(MenuListUI)

void MenuListUI::Describe(Fields& f) {
  FIELDS(prefab, parent, count, cellWidth, cellHeight, duration, listDir, soundType, itemWidth, itemHeight, wgBack,
         onOpenStart, onOpenFinish, onCloseStart, onCloseFinish);
  METHOD(OnCloseMenu);
}

void MenuListUI::OnCreate() {
  Ref<Object> list = Object::Create("_GoList_", object());
  list->box.wish = {Extent::Units(static_cast<float>(itemWidth)), Extent::Units(static_cast<float>(itemHeight))};
  list->box.floating = true;
  wgList = list->Add<TouchArea>();
  wgList->onClick.Add({this, &MenuListUI::OnClickMenu});
  wgList->onClick.Add({this, &MenuListUI::OnClickSound});
}

void MenuListUI::OnStart() {
  // A screen that started earlier may have called `Apply` and filled the entries.
  if (!goPool) Apply();
}

void MenuListUI::OnUpdate() {
  if (!isOpened_) return;
  bool isReleased = FindIf(Input::touches(), [](const Touch& touch) { return touch.phase == TouchPhase::Ended; });
  if (isReleased && !IsClick(Input::hoveredObject())) OnCloseMenu();
}

void MenuListUI::Clear() { ClearItem(); }

void MenuListUI::Apply() {
  if (!goPool) goPool = GameObjectPool::MakeComponent(object(), prefab, count, 1);
  Refresh();
}

void MenuListUI::Refresh() {
  ClearItem();
  for (int i = 0; goPool && i < count; ++i) {
    Ref<Object> entry = goPool->AddChild(goList());
    if (!entry) break;
    entry->SetActive(false);
    mList.push_back(entry);
  }
}

void MenuListUI::ClearItem() {
  for (const Ref<Object>& entry : std::exchange(mList, {})) {
    if (entry) Destroy(entry->Get<TweenPosition>());
  }
  if (goPool) goPool->Remove(goList());
  Stop("Slide");
  backKey_.reset();
  isOpened_ = isPlaying_ = false;
}

void MenuListUI::OnOpenMenu() {
  if (!isOpened_ && !isPlaying_) Slide(true);
}

void MenuListUI::OnCloseMenu() {
  if (isOpened_ && !isPlaying_) Slide(false);
}

void MenuListUI::SetEnable(bool bEnable) { wgList->SetEnabled(bEnable); }

Ref<Object> MenuListUI::goList() const { return wgList ? Ref<Object>(wgList->object()) : nullptr; }

Ref<Object> MenuListUI::goBack() const { return wgBack ? Ref<Object>(wgBack->object()) : nullptr; }

void MenuListUI::OnClickMenu() { isOpened_ ? OnCloseMenu() : OnOpenMenu(); }

void MenuListUI::OnClickSound() {
  if (soundType == SoundType::OK) AppSound::PlayUISound(UIEffectSound::Ok);
  if (soundType == SoundType::MenuSelect) AppSound::PlayUISound(UIEffectSound::MenuSelect);
}

void MenuListUI::Slide(bool out) {
  // The open menu lies in front of the page or box that contains it, and of the bars around a page.
  constexpr int kLift = 130;
  if (!object().activeInHierarchy()) {
    if (!out) OnFinishReverse();
    return;
  }
  isPlaying_ = true;
  backKey_.reset();
  if (out) {
    Input::GrabBackKey({&backKey_.emplace(), [this] {
                          if (!MainUI::ShutsAbove(object())) OnCloseMenu();
                        }});
  }
  Ref<Panel> screen = object().GetInParents<Panel>();
  for (int i = 0; i < Count(mList); ++i) {
    mList[i]->GetOrAdd<Panel>()->SetDepth((screen ? screen->depth() : 0) + kLift);
    mList[i]->SetActive(true);
    TweenPosition::Begin(*mList[i], duration, out ? Target(i) : Vec3(0));
  }
  // Don't wait for an entry's tween: there may be no entry, or a screen may hide it.
  Start(EndSlide(out), "Slide");
  (out ? onOpenStart : onCloseStart).Raise(object());
}

Routine MenuListUI::EndSlide(bool out) {
  co_await RealSeconds{duration};
  out ? OnFinishForward() : OnFinishReverse();
}

void MenuListUI::OnDisable() {
  Stop("Slide");
  backKey_.reset();
  if (isPlaying_) OnFinishReverse();
}

void MenuListUI::OnFinishForward() {
  isOpened_ = true;
  isPlaying_ = false;
  onOpenFinish.Raise(object());
}

void MenuListUI::OnFinishReverse() {
  for (const Ref<Object>& entry : mList) {
    if (!entry) continue;
    entry->SetActive(false);
    entry->localPosition = Vec3(0);
  }
  isOpened_ = isPlaying_ = false;
  onCloseFinish.Raise(object());
}

bool MenuListUI::IsClick(const Ref<Object>& hoveredObject) const {
  return hoveredObject && hoveredObject != goList() && hoveredObject->IsUnder(*goList());
}

Vec3 MenuListUI::Target(int index) const {
  const std::array<Vec3, 4> steps{Vec3(0, cellHeight, 0), Vec3(0, -cellHeight, 0), Vec3(-cellWidth, 0, 0),
                                  Vec3(cellWidth, 0, 0)};
  return (parent ? parent->localPosition : Vec3(0)) + At(steps, ToInt(listDir)) * static_cast<float>(index + 1);
}

}  // namespace Unit
