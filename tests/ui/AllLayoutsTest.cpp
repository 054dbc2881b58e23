#include "app/tables/strings/StringList.h"
#include "app/text/TextUtility.h"
#include "engine/draw/Atlas.h"
#include "engine/layout/Template.h"
#include "engine/ui/Label.h"
#include "engine/ui/Sprite.h"
#include "tests/support/GameTest.h"
#include "tests/support/LayoutFiles.h"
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
        // The panels of a match may also call methods of the screen around them, for instance for sounds.
        EXPECT_TRUE(FindMethod(object, method) || FindMethod(*LoadTemplate("GamePlay/ActionPlayUI"), method))
            << object.path() << " calls " << method;
      }
    }
  }
}

/// The sprites of all atlases together, because cards choose their atlas at run time.
std::set<std::string> AllSprites() {
  std::set<std::string> names;
  for (const std::string& file : Resources::BuiltIn().List("")) {
    if (!file.ends_with(".atlas")) continue;
    auto atlas = Resources::Load<Atlas>(file.substr(0, file.size() - 6));
    for (std::string& name : atlas->spriteNames()) names.insert(std::move(name));
  }
  return names;
}

TEST_F(AllLayouts, EveryFileLoads) {
  Log::Capture log;
  const std::set<std::string> sprites = AllSprites();
  for (const std::string& layout : LayoutFiles()) {
    SCOPED_TRACE(layout);
    Ref<Object> root = LoadTemplate(layout);
    ASSERT_TRUE(root) << testing::PrintToString(log.errors);
    // Includes hidden sprites: nobody would miss one until the moment it is shown.
    root->Visit([&](Object& object) {
      auto sprite = object.Get<Sprite>();
      if (!sprite || sprite->spriteName.empty() || sprite->spriteName.starts_with('-')) return;
      EXPECT_TRUE(sprites.contains(sprite->spriteName)) << object.path() << " shows " << sprite->spriteName;
    });
  }
  EXPECT_THAT(log.errors, testing::IsEmpty());
}

TEST_F(AllLayouts, EveryTemplateFitsItsClassAndOpens) {
  for (const Registration* registered : Registration::All(Registration::Kind::Template)) {
    SCOPED_TRACE(registered->name);
    Log::Capture log;
    Ref<Object> root = LoadTemplate(registered->name);
    ASSERT_TRUE(root) << testing::PrintToString(log.errors);
    EXPECT_TRUE(FindIf(root->components(), [&](const auto& one) { return one->maker() == registered->maker; }));
    root->Visit(ExpectMethodsExist);

    Ref<Object> copy = Instantiate(root);
    driver.Frames();
    Destroy(copy);
    EXPECT_THAT(log.errors, testing::IsEmpty());
  }
}

/// The labels that get their text from the layout, each with the id of that text.
std::vector<std::pair<Label*, StringId>> FixedTexts(Object& root) {
  std::vector<std::pair<Label*, StringId>> texts;
  root.Visit([&](Object& object) {
    auto label = object.Get<Label>();
    if (!label) return;
    Fields described;
    label->Describe(described);
    for (const auto& field : described.fields) {
      if (std::string_view(field.name) == "textId") texts.emplace_back(&*label, *static_cast<StringId*>(field.address));
    }
  });
  std::erase_if(texts, [](const auto& text) { return text.second == StringId{}; });
  return texts;
}

TEST_F(AllLayouts, NoFixedTextIsCutOffInAnyLanguage) {
  for (const Registration* registered : Registration::All(Registration::Kind::Template)) {
    Ref<Object> copy = Instantiate(LoadTemplate(registered->name));
    auto texts = FixedTexts(*copy);
    for (GameSetting::LANGUAGE language : kLanguageColumns) {
      if (texts.empty()) break;
      GameSetting::Language = language;
      Manage::Utility::ChangeFontByLanguage(language);
      for (auto& [label, id] : texts) label->SetText(id);
      for (const std::string& fault : TextFaults())
        EXPECT_FALSE(fault.starts_with("cut")) << NameOf(language) << ' ' << registered->name << ": " << fault;
    }
    Destroy(copy);
  }
}

}  // namespace
