#pragma once

#include "ui/screens/UIBase.h"

class Label;
class Sprite;
class Toggle;
struct GoodsEventInfo;

/// The tab of a category or a sub-category of the shop, with marks for what is new in it.
class ShopTabUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void SetName(StringId name);
  void SetIcon(std::string_view icon);
  /// Shows the tab as chosen or not, without calling `onClickBtn`.
  void Select(bool isSelected);
  /// Shows or hides the mark for goods that are free now.
  void ShowNotice(bool isFree);
  /// Shows the marks for new goods, events and discounts; none if `info` is null.
  void ShowMarks(const GoodsEventInfo* info);
  void OnClick_Tab();

  Callback<> onClickBtn;

 private:
  Ref<Toggle> toggle;
  Ref<Label> label_Name;
  Ref<Sprite> Icon;
  Ref<Object> notice;
  /// The marks, indexed by `EventTagType`.
  std::vector<Ref<Object>> marks;
};
