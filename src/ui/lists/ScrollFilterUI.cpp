#include "ui/lists/ScrollFilterUI.h"

#include "app/helpers/GameObjectPool.h"
#include "app/sound/AppSound.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Grid.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/TouchArea.h"
#include "ui/screens/UIUtil.h"

namespace Unit {

COMPONENT(ScrollFilterUI)

void ScrollFilterUI::Describe(Fields& f) {
  FIELDS(sound, count, filterBox, sv, grid, prefab, notice);
  METHOD(OnCloseFilter);
}

void ScrollFilterUI::OnCreate() {
  if (!notice) return;
  notice->GetOrAdd<TouchArea>()->onClick.Add({this, [this] {
                                                OnClickFilter();
                                                OnClickSound();
                                              }});
}

void ScrollFilterUI::OnStart() {
  // A screen that started earlier may have called `Apply` and filled the entries.
  if (!goPool) Apply();
}

void ScrollFilterUI::Clear() { ClearPool(); }

void ScrollFilterUI::Apply() {
  if (!goPool) goPool = GameObjectPool::MakeComponent(object(), prefab, count, 1);
  Refresh();
  SetOpened(false);
}

void ScrollFilterUI::Refresh() {
  ClearPool();
  for (int i = 0; goPool && grid && i < count; ++i) {
    if (Ref<Object> entry = goPool->AddChild(grid->object())) lst.push_back(entry);
  }
  if (sv) sv->ResetPosition();
}

bool ScrollFilterUI::IsClick(const Ref<Object>& hoveredObj) const {
  return hoveredObj && std::ranges::find(lst, hoveredObj) != lst.end();
}

void ScrollFilterUI::OnClickSound() {
  if (sound == Sound::Ok) AppSound::PlayUISound(UIEffectSound::Ok);
  if (sound == Sound::MenuSelect) AppSound::PlayUISound(UIEffectSound::MenuSelect);
  if (sound == Sound::Close) AppSound::PlayUISound(UIEffectSound::Cancel);
}

void ScrollFilterUI::SetOpened(bool opened) {
  isOpened_ = opened;
  UIUtil::SetActive(filterBox, opened);
}

void ScrollFilterUI::ClearPool() {
  if (goPool && grid) goPool->Remove(grid->object());
  lst.clear();
}

}  // namespace Unit
