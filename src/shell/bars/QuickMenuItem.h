#pragma once

#include "shell/bars/CommonQuickMenuTBL.h"
#include "ui/screens/UIBase.h"

class Label;
class Sprite;
class Table;
struct TweenScale;

/// An entry of a menu with two levels: a main entry folds out its sub-entries, a sub-entry reports its link.
class QuickMenuItem : public UIBase {
 public:
  using type = QuickType;

  void Describe(Fields& f) override;
  void Init() override;

  /// Shows this row of the table. `quickType` replaces the type that the row names, unless it is `Max`.
  void Apply(const CommonQuickMenuData* row, type quickType = type::Max);
  void SetType(type quickType);
  void SetIconSprite(std::string_view spriteName);
  void SetIcon(Color color);
  /// Without a colour the caption takes that of the entry's type.
  void SetLabel(StringId stringID, std::optional<Color> color = {});
  void SetLabel(const std::string& text);

  void AddItem(const Ref<QuickMenuItem>& item);
  /// Folds in the entry and everything below it, without an animation.
  void Refresh();
  void OpenMenu() { onUpdate(data.get()); }
  void CloseMenu() { onUpdate(nullptr); }
  /// Folds the entry out if `selected` is its own row; otherwise folds it in.
  void SetSelect(const CommonQuickMenuData* selected);
  bool isOpen() const { return isOpen_; }

  void OnClickItem();
  void OnFinished() { onFinished(); }

  /// Called with the two numbers of the entry's link (see `AppMove`).
  Callback<int, int> onClickItem;
  /// Asks the owner to open this main entry; null closes all entries.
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
