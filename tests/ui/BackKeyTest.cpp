#include "engine/layout/Template.h"
#include "engine/ui/Button.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Toggle.h"
#include "tests/support/GameTest.h"
#include "tests/support/LayoutFiles.h"
#include "tests/support/OpenAreas.h"
#include "ui/controls/BackKeyClick.h"
#include "ui/lists/MenuListUI.h"

namespace {

/// Opens, in every layout, whatever is hidden at first.
class BackKey : public GameTest {
 protected:
  /// Whether the object, once shown, lies over something that a touch could reach before.
  static bool OpensOverOthers(Object& object) {
    auto before = OpenAreas();
    object.SetActive(true);
    auto after = OpenAreas();
    object.SetActive(false);
    return std::ranges::any_of(before, [&](const auto& area) {
      return std::ranges::none_of(after, [&](const auto& one) { return one.first == area.first; });
    });
  }

  static bool HasChoices(const Object& object) {
    return object.GetInChildren<Button>() || object.GetInChildren<Toggle>() || object.GetInChildren<ScrollView>();
  }

  static bool HasBackKey(const Object& object) {
    return object.GetInChildren<BackKeyClick>() || object.GetInChildren<Unit::MenuListUI>();
  }
};

TEST_F(BackKey, ClosesEachListThatOpensOverAPage) {
  std::set<std::string> left;
  for (const std::string& layout : LayoutFiles()) {
    Ref<Object> page = Instantiate(LoadTemplate(layout));
    std::vector<Ref<Object>> hidden;
    page->Visit([&](Object& object) {
      if (!object.activeSelf() && HasChoices(object) && !HasBackKey(object)) hidden.push_back(object);
    });
    for (const Ref<Object>& object : hidden) {
      std::vector<Ref<Object>> above;
      for (Ref<Object> parent = object->parent(); parent; parent = parent->parent()) {
        if (!parent->activeSelf()) above.push_back(parent);
      }
      for (const auto& parent : above) parent->SetActive(true);
      if (OpensOverOthers(*object)) left.insert(Format("{0}: {1}", layout, object->path()));
      for (const auto& parent : above) parent->SetActive(false);
    }
    Destroy(page);
  }
  EXPECT_THAT(left, testing::IsEmpty());
}

}  // namespace
