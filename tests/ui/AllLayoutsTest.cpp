#include "app/tables/strings/StringList.h"
#include "app/text/TextUtility.h"
#include "engine/layout/Template.h"
#include "tests/support/GameTest.h"
#include "tests/support/TextFaults.h"

namespace {

using AllLayouts = GameTest;

void ExpectMethodsExist(Object& object) {
  for (const auto& component : object.components()) {
    Fields described;
    component->Describe(described);
    for (const auto& field : described.fields) {
      if (field.type->kind != FieldType::Kind::Event) continue;
      for (const std::string& method : static_cast<Event*>(field.address)->methods) {
        // The panels of a match find their sounds on the host above them.
        EXPECT_TRUE(FindMethod(object, method) || FindMethod(*LoadTemplate("GamePlay/ActionPlayUI"), method))
            << object.path() << " calls " << method;
      }
    }
  }
}

TEST_F(AllLayouts, EveryFileLoads) {
  Log::Capture log;
  for (const std::string& file : Resources::BuiltIn().List("")) {
    if (!file.ends_with(".xml")) continue;
    std::string text = *Resources::BuiltIn().Read(file);
    if (HasText(text, "</Styles>") || HasText(text, "</Clip>")) continue;
    EXPECT_TRUE(LoadTemplate(file.substr(0, file.size() - 4))) << file;
  }
  EXPECT_THAT(log.errors, testing::IsEmpty());
}

TEST_F(AllLayouts, EveryTemplateFitsItsClassAndOpens) {
  for (const Registration* registered : Registration::All(Registration::Kind::Template)) {
    SCOPED_TRACE(registered->name);
    Log::Capture log;
    Ref<Object> root = LoadTemplate(registered->name);
    ASSERT_TRUE(root);
    EXPECT_TRUE(FindIf(root->components(), [&](const auto& one) { return one->maker() == registered->maker; }));
    root->Visit(ExpectMethodsExist);

    Ref<Object> copy = Instantiate(root);
    driver.Frames();
    Destroy(copy);
    EXPECT_THAT(log.errors, testing::IsEmpty());
  }
}

TEST_F(AllLayouts, NoTextIsCutOffInAnyLanguage) {
  for (GameSetting::LANGUAGE language : kLanguageColumns) {
    GameSetting::Language = language;
    Manage::Utility::ChangeFontByLanguage(language);
    for (const Registration* registered : Registration::All(Registration::Kind::Template)) {
      Ref<Object> copy = Instantiate(LoadTemplate(registered->name));
      for (const std::string& fault : TextFaults())
        EXPECT_FALSE(fault.starts_with("cut")) << NameOf(language) << ' ' << registered->name << ": " << fault;
      Destroy(copy);
    }
  }
}

}  // namespace
