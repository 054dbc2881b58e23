/*
 * Draws one menu entry from a table row and turns its click into callbacks. A main entry does not
 * unfold itself: the click passes its row, or null when it is already open, to `onUpdate`, and the
 * entry changes only when `SetSelect` is called on it. Other entries report the link of their row
 * through `onClickItem`. `Apply` has to come first, since an entry without a row ignores clicks.
 */
#include "shell/bars/QuickMenuItem.h"

#include "app/helpers/GameObjectUtil.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Table.h"
#include "engine/ui/Tween.h"
#include "ui/look/ContentsColorTBL.h"
#include "ui/screens/UIUtil.h"

COMPONENT(QuickMenuItem)

namespace {

constexpr UIColor kInk{46, 57, 71}, kSelect{0, 113, 187}, kSubBackground{71, 76, 84}, kSubSelect{114, 121, 134};

Color Paper() { return ContentsColorTBL::GetColor(7); }

}  // namespace

void QuickMenuItem::Describe(Fields& f) {
  FIELDS(sprite_BackGround, sprite_Select, sprite_Line, sprite_Arrow, sprite_Icon, label_Title, uiTable, tweenScale,
         duration);
  METHOD(OnClickItem);
}

void QuickMenuItem::Init() {
  // A layout that names no tween may still have one on the table's object; without either, the
  // entry folds with no animation.
  if (!tweenScale && uiTable) tweenScale = uiTable->object().Get<TweenScale>();
  if (tweenScale) {
    tweenScale->onFinished.Set({this, &QuickMenuItem::OnFinished});
    tweenScale->duration = duration;
  }
  isOpen_ = false;
  isInit = true;
}

void QuickMenuItem::Apply(const CommonQuickMenuData* row, type quickType) {
  // Rows may be applied before anyone has called `Init`, and applying another row later must not
  // reset the tween and the open state.
  if (!isInit) Init();
  data = CommonQuickMenuTBL::Keep(row);
  if (!data) return;
  // The type has to be settled before the colours, arrow, icon and caption below, which all depend
  // on it. `SetType` ignores `Max`, so a row that itself names `Max` keeps the earlier type.
  SetType(quickType == type::Max ? data->type : quickType);

  bool isSub = itemType == type::Sub;
  UIUtil::SetColor(sprite_BackGround, isSub ? Color(kSubBackground) : Paper());
  UIUtil::SetColor(sprite_Select, isSub ? kSubSelect : kSelect);
  UIUtil::SetActive(sprite_Select, false);
  if (isSub) UIUtil::SetActive(sprite_Line, false);
  ShowArrow();
  SetIconSprite(data->sprite_Name);
  SetLabel(StringId{data->stringID});
}

void QuickMenuItem::SetType(type quickType) {
  if (quickType < type::Max) itemType = quickType;
}

void QuickMenuItem::SetIconSprite(std::string_view spriteName) {
  // Sub-entries share one icon whatever their row says, and a row with the name "0" gets the same
  // one.
  UIUtil::SetSprite(sprite_Icon, itemType == type::Sub || spriteName == "0" ? "Q_ICON_012" : spriteName, true);
}

void QuickMenuItem::SetIcon(Color color) { UIUtil::SetColor(sprite_Icon, color); }

void QuickMenuItem::SetLabel(StringId stringID, std::optional<Color> color) {
  UIUtil::SetLabel(label_Title, stringID, color.value_or(itemType == type::Main ? Color(kInk) : Paper()));
}

void QuickMenuItem::SetLabel(const std::string& text) { UIUtil::SetLabel(label_Title, text); }

void QuickMenuItem::ShowArrow() {
  if (!sprite_Arrow) return;
  sprite_Arrow->object().SetActive(itemType == type::Main);
  sprite_Arrow->color = isOpen_ ? Paper() : Color(kInk);
  // A vertical scale of -1 turns the arrow upside down while the entry is open.
  sprite_Arrow->object().localScale = {1, isOpen_ ? -1 : 1, 1};
}

void QuickMenuItem::AddItem(const Ref<QuickMenuItem>& item) {
  if (!uiTable || !item) return;
  GameObjectUtil::AttachObject(uiTable->object(), item->object());
  lstItem.push_back(item);
  uiTable->Reposition();
  Refresh();
}

void QuickMenuItem::Refresh() {
  isOpen_ = false;
  if (tweenScale) {
    // Starting the reverse run and jumping to its end leaves the entry folded at once.
    tweenScale->PlayReverse();
    tweenScale->JumpToEnd();
  }
  UIUtil::SetActive(sprite_Select, false);
  ShowArrow();
  // Gives the caption its type's colour again, after `SetSelect` may have made it white.
  if (data) SetLabel(StringId{data->stringID});
  for (const Ref<QuickMenuItem>& item : lstItem) {
    if (item) item->Refresh();
  }
}

void QuickMenuItem::SetSelect(const CommonQuickMenuData* selected) {
  // Rows are compared by address, so the owner must hand back the pointer it got from `onUpdate`,
  // not a copy of the row. The null test keeps an entry without a row from matching a null
  // selection.
  bool isSelected = selected && selected == data.get();
  Color color = isSelected ? Color::White() : Color(kInk);
  UIUtil::SetColor(label_Title, color);
  SetIcon(color);
  UIUtil::SetActive(sprite_Select, isSelected);
  UIUtil::SetActive(sprite_Line, isSelected);
  // Runs only on a change, so that selecting an open entry again does not replay the unfolding.
  if (tweenScale && isSelected != isOpen_) isSelected ? tweenScale->Restart() : tweenScale->PlayReverse();
  isOpen_ = isSelected;
  ShowArrow();
}

void QuickMenuItem::OnClickItem() {
  if (!data) return;
  if (itemType == type::Main) {
    onClickMenuSelectSound();
    return isOpen_ ? CloseMenu() : OpenMenu();
  }
  // A quick entry folds the menu in and then goes on to report its link, as a sub-entry does.
  if (itemType == type::Quick) CloseMenu();
  if (!onClickItem) return;
  onClickOKSound();
  onClickItem(data->link_Type, data->link_Sub_Type);
  UIUtil::SetActive(sprite_Select, true);
}
