#pragma once

#include "app/tables/common/CommonQuickMenuTBL.h"
#include "ui/screens/UIBase.h"

class Label;
class Sprite;
class Table;
struct TweenScale;

/// An entry of a menu of two levels: a main entry folds out its sub-entries, the others report their link.
class QuickMenuItem : public UIBase {
 public:
  using type = QuickType;

  void Describe(Fields& f) override;
  void Init() override;

  /// `Max` takes the row's own type.
  void Apply(const CommonQuickMenuData* row, type quickType = type::Max);
  void SetType(type quickType);
  void SetIconSprite(std::string_view spriteName);
  void SetIcon(Color color);
  /// In the colour of the entry's type unless one is given.
  void SetLabel(StringId stringID, std::optional<Color> color = {});
  void SetLabel(const std::string& text);

  void AddItem(const Ref<QuickMenuItem>& item);
  /// Folds it and all below it at once.
  void Refresh();
  void OpenMenu() { onUpdate(data.get()); }
  void CloseMenu() { onUpdate(nullptr); }
  /// Folds out when `selected` is its own row, else folds in.
  void SetSelect(const CommonQuickMenuData* selected);
  bool isOpen() const { return isOpen_; }

  void OnClickItem();
  void OnFinished() { onFinished(); }

  /// Takes the link's two numbers.
  Callback<int, int> onClickItem;
  /// Asks the owner to open that main entry, or with null to close all.
  Callback<const CommonQuickMenuData*> onUpdate;
  Callback<> onClickMenuSelectSound, onClickOKSound, onFinished;

 private:
  void ShowArrow();

  Ref<Sprite> sprite_BackGround, sprite_Select, sprite_Line, sprite_Arrow, sprite_Icon;
  Ref<Label> label_Title;
  Ref<Table> uiTable;
  Ref<TweenScale> tweenScale;
  float duration = 5;
  Ptr<const CommonQuickMenuData> data;
  type itemType = type::Main;
  std::vector<Ref<QuickMenuItem>> lstItem;
  bool isOpen_ = false, isInit = false;
};
