#pragma once

#include "ui/screens/UIBase.h"

class Label;
class Sprite;
class Toggle;
struct GoodsEventInfo;

/// A category or a sub-category of the shop, with the marks of what waits behind it.
class ShopTabUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void SetName(StringId name);
  void SetIcon(std::string_view icon);
  /// Shows it as chosen, without a click.
  void Select(bool isSelected);
  /// Something in it is free now.
  void ShowNotice(bool isFree);
  /// New goods, events and discounts; none without `info`.
  void ShowMarks(const GoodsEventInfo* info);
  void OnClick_Tab();

  Callback<> onClickBtn;

 private:
  Ref<Toggle> toggle;
  Ref<Label> label_Name;
  Ref<Sprite> Icon;
  Ref<Object> notice;
  /// By `EventTagType`.
  std::vector<Ref<Object>> marks;
};
