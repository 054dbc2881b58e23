#pragma once

#include "ui/look/UIColor.h"
#include "ui/screens/UIBase.h"

class Label;
class Sprite;
class TouchArea;

/// The base of the filter and sort buttons, which show their state by colour.
class FrameFilterSortItem : public UIBase {
 public:
  NESTED_ENUM(SelectType, int, Default, Press, Select)

  void Describe(Fields& f) override;
  /// Sets the colours, and lets this object alone handle the touches of `eventTrigger`.
  void Init() override;
  virtual void OnPressItem();
  virtual void OnReleaseItem();
  virtual void OnClickItem() {}
  virtual UIColor GetColorByLabel(SelectType selType) const;
  virtual UIColor GetColorBySpriteBG(SelectType selType) const;
  virtual void SetColors();

  void Apply();
  Ref<TouchArea> eventTrigger() const;

  SelectType currSelType = SelectType::Default;

 protected:
  Ref<Label> label_Name;
  Ref<Sprite> sprite_BG;
  UIColor color_DefaultBG, color_PressBG, color_DefaultLabel, color_PressLabel, color_SelectLabel;
};
