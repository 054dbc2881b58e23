#include "engine/layout/Template.h"
#include "engine/ui/Button.h"
#include "engine/ui/Grid.h"
#include "engine/ui/Panel.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/TextInput.h"
#include "engine/ui/Toggle.h"
#include "tests/support/GameTest.h"
#include "tests/support/LayoutFiles.h"
#include "ui/controls/BackKeyClick.h"
#include "ui/controls/DropBoxListUI.h"
#include "ui/screens/UIBase.h"

namespace {

/// These look like lists over a page, but need no `BackKeyClick` to close them.
const std::set<std::string> kExceptions{
    "group_QuickMenu",   // `MainBottomBar` closes it.
    "object_MainGroup",  // A tool tip, open only while a finger holds its button.
    "settingUI",         // The whole content of a box, which the back key closes with it.
    "uiSituation",       // `MatchRelaySituationUI` closes it.
};

/// Looks in every layout for lists that are hidden at first, and later open over their page.
class BackKey : public GameTest {
 protected:
  static bool HasChoices(Object& object) {
    int choices = 0;
    object.Visit([&](Object& one) { choices += one.Get<Button>() || one.Get<Toggle>() || one.Get<DropBoxListUI>(); });
    // A grid is still empty here; its screen fills it.
    return choices > 1 || object.GetInChildren<Grid>();
  }

  /// Whether the object is only there to catch the touches beside a list.
  static bool IsVeil(const Object& object) {
    return object.Get<TouchArea>() && !object.Get<Button>() && !object.Get<Toggle>() && !object.Get<ScrollView>() &&
           !object.Get<TextInput>() && !object.Get<UIBase>();
  }

  /// True for a list that covers part of its page; false for a tab, which is part of the page itself.
  static bool LiesOverPage(const Object& object) {
    auto isOfList = [](const Object* child) { return IsVeil(*child) || child->Get<DropBoxListUI>(); };
    return object.box.floating || object.Get<Panel>() || IsVeil(object) ||
           std::ranges::any_of(object.children(), isOfList);
  }

  static bool TakesBackKey(Object& object) {
    auto hasClick = [](const Object* one) { return static_cast<bool>(one->Get<BackKeyClick>()); };
    if (hasClick(&object) || std::ranges::any_of(object.children(), hasClick)) return true;
    object.SetActive(true);
    Ref<UIBase> box = object.Get<UIBase>();
    return box && box->Shuts();
  }
};

TEST_F(BackKey, ClosesEachListThatOpensOverAPage) {
  std::set<std::string> left;
  for (const std::string& layout : LayoutFiles()) {
    Ref<Object> page = Instantiate(LoadTemplate(layout));
    std::vector<Ref<Object>> lists;
    page->Visit([&](Object& object) {
      bool opensLater = !object.activeSelf() && object.parent() && !object.Get<Button>();
      if (opensLater && HasChoices(object) && LiesOverPage(object)) lists.push_back(object);
    });
    for (const Ref<Object>& list : lists) {
      if (!kExceptions.contains(list->name) && !TakesBackKey(*list)) left.insert(layout + ": " + list->path());
    }
    Destroy(page);
  }
  EXPECT_THAT(left, testing::IsEmpty())
      << "While one of these is open, the back key closes the page below instead. Give its veil a `BackKeyClick`, or "
         "begin the list with one:\n"
         "  <TouchArea component=\"BackKeyClick\" size=\"4000 4000\" floating=\"true\" onClick=\"Close\"/>\n"
         "A box with a class of its own may override `Shuts()` instead. If it is no list over a page, add its name to "
         "`kExceptions`, with the reason.";
}

}  // namespace
