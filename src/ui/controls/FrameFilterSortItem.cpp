/*
 * Recolours a label and its background as a touch area reports presses and releases. Init fills in
 * the colours, paints the default look and then subscribes the virtual handlers, so a subclass
 * changes the behaviour by overriding them. `currSelType` holds the lasting state; writing it
 * repaints nothing by itself, and Apply repaints only the background.
 */
#include "ui/controls/FrameFilterSortItem.h"

#include "engine/scene/FieldList.h"
#include "engine/ui/TouchArea.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

COMPONENT(FrameFilterSortItem)

void FrameFilterSortItem::Describe(Fields& f) { FIELDS(label_Name, sprite_BG); }

Ref<TouchArea> FrameFilterSortItem::eventTrigger() const { return object().GetInChildren<TouchArea>(); }

void FrameFilterSortItem::Init() {
  SetColors();
  UIUtil::SetColor(label_Name, GetColorByLabel(SelectType::Default));
  UIUtil::SetColor(sprite_BG, GetColorBySpriteBG(SelectType::Default));

  Ref<TouchArea> trigger = eventTrigger();
  if (!trigger) return;
  // Clearing first keeps a second Init from adding the handlers twice. It also drops handlers that
  // others have added.
  for (Event* event : {&trigger->onPress, &trigger->onRelease, &trigger->onClick}) event->Clear();
  trigger->onPress.Add({this, &FrameFilterSortItem::OnPressItem});
  trigger->onRelease.Add({this, &FrameFilterSortItem::OnReleaseItem});
  trigger->onClick.Add({this, &FrameFilterSortItem::OnClickItem});
}

void FrameFilterSortItem::SetColors() {
  color_DefaultBG = CustomColor::Color_110;
  color_PressBG = CustomColor::Color_111;
  // The label has one colour for all states here, so only the background shows a press unless
  // SetColors is overridden.
  color_DefaultLabel = color_PressLabel = color_SelectLabel = CustomColor::Color_112;
}

void FrameFilterSortItem::OnPressItem() {
  // A selected item keeps its label colour while it is pressed.
  if (currSelType == SelectType::Default) UIUtil::SetColor(label_Name, GetColorByLabel(SelectType::Press));
  UIUtil::SetColor(sprite_BG, color_PressBG);
}

void FrameFilterSortItem::OnReleaseItem() {
  UIUtil::SetColor(label_Name, GetColorByLabel(currSelType));
  UIUtil::SetColor(sprite_BG, color_DefaultBG);
}

void FrameFilterSortItem::Apply() {
  UIUtil::SetColor(sprite_BG, currSelType == SelectType::Select ? color_PressBG : color_DefaultBG);
}

UIColor FrameFilterSortItem::GetColorByLabel(SelectType selType) const {
  if (selType == SelectType::Select) return color_SelectLabel;
  return selType == SelectType::Press ? color_PressLabel : color_DefaultLabel;
}

// Select gets the default background here; it is Apply that gives a selected item the pressed one.
UIColor FrameFilterSortItem::GetColorBySpriteBG(SelectType selType) const {
  return selType == SelectType::Press ? color_PressBG : color_DefaultBG;
}
