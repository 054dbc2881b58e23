#pragma once

#include "ui/screens/UIBase.h"

class Button;
class ClubSearchListItemUI;
class Label;
class PlayerListMenu;
class ScrollView;
class TextInput;
class Toggle;
class WrapContent;

namespace Club {
struct ClubBase;
struct ClubSearch;
}  // namespace Club

/// The list of clubs, with all ways to narrow it down.
class ClubSearchSceneUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  /// Shows the screen as it is before the first clubs have come.
  void Apply();
  void Refresh();
  void ShowMenus();

  void OnDetailSearch();
  void OnDefault();
  void OnJoinSend();
  void OnInviteInfo();
  void OnTop100();
  /// Opens the form for a new club, or returns to the user's own club.
  void OnClickCreate();

 private:
  void OnFilter(int index);
  void OnSort(int index);
  void OnToggle(const Ref<Toggle>& toggle, int state);
  void Fill(Object& row, int place, int index);
  void OnEnterCancel(const Club::ClubBase& club);

  Ref<TextInput> input_Name;
  Ref<PlayerListMenu> menu_Filter, menu_Sort;
  Ref<Toggle> toggle_JoinSend, toggle_Invite;
  Ref<Button> button_Create;
  Ref<Object> go_Empty;
  Ref<ScrollView> scroll;
  Ref<WrapContent> rows;
  std::vector<Ptr<Club::ClubSearch>> shown;
};
