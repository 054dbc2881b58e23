/*
 * Gives an object a help bubble that is shown while it is pressed. ToolTip keeps the settings,
 * finds or loads the bubble on creation, and passes later changes on to it; without a bubble its
 * setters do nothing. ToolTipRC fits two backgrounds around the text and switches the visible
 * group on and off.
 */
#include "ui/controls/ToolTip.h"

#include "app/frame/AppScene.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Panel.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Common/ToolTipUI", ToolTipRC)
COMPONENT(ToolTip)

Ref<ToolTipRC> ToolTipRC::Load(const Ref<Object>& parent) {
  return Instantiate(LoadTemplate<ToolTipRC>("Common/ToolTipUI"), parent);
}

void ToolTipRC::Describe(Fields& f) {
  FIELDS(group_Guide, go_Icon, label_ToolTip, sprite_ToolTipBG, sprite_ToolTipBG2, collider, spacing, isInGameVisible);
}

void ToolTipRC::OnStart() {
  Ref<Panel> panel = object().Get<Panel>();
  if (!panel) return Log::Error("[ToolTip] {0} has no panel!", object().path());
  // The bubble goes 5 above the nearest panel over it, and its group 1 higher still: under a panel
  // of depth 10 they get 15 and 16, and with no panel above, 5 and 6.
  Ref<Panel> above = object().parent() ? object().parent()->GetInParents<Panel>() : nullptr;
  panel->SetDepth((above ? above->depth() : 0) + 5);
  group_Guide->GetOrAdd<Panel>()->SetDepth(panel->depth() + 1);
}

void ToolTipRC::OnPress(bool pressed) {
  // With `isInGameVisible` off, a press opens nothing in GamePlayScene. OnCreate and OnDisable
  // pass false to hide the group.
  UIUtil::SetActive(group_Guide, pressed && (isInGameVisible || AppScene::sceneType() != SceneType::GamePlayScene));
}

void ToolTipRC::Apply(const Text& szdesc, Pivot pivot, Pivot alignment, bool isActiveIcon, bool inGameVisible) {
  if (UIUtil::SetLabel(label_ToolTip, szdesc)) label_ToolTip->align = alignment;
  CaculateRect(pivot);
  SetVisibleIcon(isActiveIcon);
  isInGameVisible = inGameVisible;
}

void ToolTipRC::CaculateRect(Pivot pivot) {
  constexpr float kWidestText = 260, kOutline = 4;
  // Rounded up, so that the label is never smaller than its text. With a spacing of 20, text of
  // 100.2 x 30 gives a label of 101 x 30, a background of 121 x 50 and an outline of 125 x 54.
  Vec2 text = glm::ceil(label_ToolTip->NaturalSize(kWidestText));
  Vec2 size = glm::trunc(text + spacing);
  label_ToolTip->SetSize(text);
  sprite_ToolTipBG->SetSize(size);
  sprite_ToolTipBG2->SetSize(size + kOutline);

  // Moves the centre so that the pivot lands on the origin. For a size of 121 x 50, a pivot offset
  // of (1, 0) gives (-60, 25); truncating keeps the position in whole units.
  Vec3 centre(glm::trunc((0.5f - PivotOffset(pivot)) * size), 0);
  label_ToolTip->object().localPosition = centre;
  sprite_ToolTipBG->object().localPosition = centre;
  sprite_ToolTipBG2->object().localPosition = centre;
}

void ToolTipRC::SetLabelColor(Color color) { UIUtil::SetColor(label_ToolTip, color); }

void ToolTipRC::SetVisibleIcon(bool value) { UIUtil::SetActive(go_Icon, value); }

void ToolTipRC::SetColliderSize(int x, int y) {
  if (collider) collider->object().box.wish = {Extent::Units(float(x)), Extent::Units(float(y))};
}

void ToolTip::Describe(Fields& f) {
  FIELDS(initOnAwake, stringID);
  f("tipPivot", pivot);
  FIELDS(alignment, isActiveIcon, isInGameVisible);
}

void ToolTip::OnCreate() {
  MarkRC = Load();
  if (initOnAwake) ApplyRC();
}

Ref<ToolTipRC> ToolTip::Load() {
  // A bubble that the layout already holds as a direct child is used before a new one is loaded.
  for (Object* child : object().children()) {
    if (auto bubble = child->Get<ToolTipRC>()) return bubble;
  }
  return ToolTipRC::Load(object());
}

void ToolTip::SetString(const Text& str) {
  if (MarkRC) MarkRC->Apply(str, pivot, alignment, isActiveIcon, isInGameVisible);
}

void ToolTip::SetStringColor(Color color) {
  if (MarkRC) MarkRC->SetLabelColor(color);
}

void ToolTip::SetVisibleIcon(bool value) {
  if (MarkRC) MarkRC->SetVisibleIcon(value);
}

void ToolTip::SetColliderSize(const Widget& widget) {
  SetColliderSize(TruncToInt(widget.width()), TruncToInt(widget.height()));
}

void ToolTip::SetColliderSize(int x, int y) {
  if (MarkRC) MarkRC->SetColliderSize(x, y);
}
