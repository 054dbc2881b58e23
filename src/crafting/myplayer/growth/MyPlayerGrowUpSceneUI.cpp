/*
 * Holds the two tabs of the training screen and gives their parts one shared copy of the card.
 * Apply starts afresh on the growth tab, whereas Refresh takes in a changed card, lets the stat
 * group stay on its own inner tab and shows the main tab it is given. Both call Show first,
 * because it makes the copy that the other parts then receive.
 */
#include "crafting/myplayer/growth/MyPlayerGrowUpSceneUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "crafting/myplayer/growth/FormSelectUI.h"
#include "crafting/myplayer/growth/MyPlayerGrowCardInfoUI.h"
#include "crafting/myplayer/growth/MyPlayerGrowInfoPopupUI.h"
#include "crafting/myplayer/growth/MyPlayerGrowUpStatGroupUI.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Toggle.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Legend/MyPlayer/MyPlayerGrowUpSceneUI", MyPlayerGrowUpSceneUI)

void MyPlayerGrowUpSceneUI::Describe(Fields& f) {
  FIELDS(myPlayerGrowCardInfo, myPlayerGrowUpStatGroupUI, formUI, toggle_mainTab, growUI, label_MyPoint);
  METHOD(OnClick_Grow);
  METHOD(OnClick_Form);
  METHOD(OnClick_Info);
}

void MyPlayerGrowUpSceneUI::Init() {
  myPlayerGrowUpStatGroupUI->Init();
  formUI->Init();
}

void MyPlayerGrowUpSceneUI::Apply(const MyPlayerBase& card) {
  Show(card);
  myPlayerGrowUpStatGroupUI->Apply(*myPlayerBase);
  SelectToggleGroupUI(GroupUI::Grow);
}

void MyPlayerGrowUpSceneUI::Refresh(const MyPlayerBase& card, GroupUI group) {
  Show(card);
  myPlayerGrowUpStatGroupUI->Refresh(*myPlayerBase);
  SelectToggleGroupUI(group);
}

void MyPlayerGrowUpSceneUI::Show(const MyPlayerBase& card) {
  // The stat group holds a plain pointer to the previous copy, so it must be given the new one
  // before it is used again. Apply and Refresh do so right after Show.
  myPlayerBase = card.Clone();
  UIUtil::SetLabel(label_MyPoint, Manage::Utility::GetMoneyText(card.playPoint));
  myPlayerGrowCardInfo->Apply(myPlayerBase);
}

void MyPlayerGrowUpSceneUI::SelectToggleGroupUI(GroupUI group) {
  for (int i = 0; i < Count(toggle_mainTab); ++i) toggle_mainTab[i]->SetQuietly(i == ToInt(group));
  UIUtil::SetActive(growUI, group == GroupUI::Grow);
  formUI->SetActive(group == GroupUI::Form);
  // The form list is filled only when its tab comes up, so it gets the latest card each time.
  if (group == GroupUI::Form) formUI->Apply(myPlayerBase);
}

void MyPlayerGrowUpSceneUI::OnClick_Info() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  MyPlayerGrowInfoPopupUI::Open(*myPlayerBase);
}
