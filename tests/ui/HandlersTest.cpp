#include "engine/layout/Template.h"
#include "engine/ui/Button.h"
#include "engine/ui/Clip.h"
#include "engine/ui/ClipPlayer.h"
#include "match/presentation/hosts/PlayScreenHost.h"
#include "tests/support/GameTest.h"
#include "tests/support/LayoutFiles.h"
#include "tests/support/engine/Repository.h"

namespace {

/// Methods that nothing calls today, kept for layouts that may want to call them.
const std::set<std::string> kCalledByNothing = {"ListTypePlayerCardUI.OnCardCheck",
                                                "MainMenuSceneUI.OnChainShop",
                                                "MainMenuSceneUI.OnMissionPackage",
                                                "MainMenuSceneUI.OnMonthly",
                                                "MainMenuSceneUI.OnPremiumService",
                                                "MainMenuSceneUI.OnSpecialShop",
                                                "MessageItemBoxExUI.OnClose",
                                                "PlayerDetailStateUI.OnEnchant_Roster",
                                                "PlayerDetailStateUI.OnTraining_Roster",
                                                "PlayerDetailUI.OnDefault",
                                                "SeasonPennantRaceProgressRankUI.OnToggle_CENTRAL",
                                                "SeasonPennantRaceProgressRankUI.OnToggle_EAST",
                                                "SeasonPennantRaceProgressRankUI.OnToggle_WEST",
                                                "UserLineupViewBoxUI.OnClickMoveChangeLineup"};

/// Finds out which methods of components are called by an event or an animation clip in any layout.
class Handlers : public GameTest {
 protected:
  /// Calls `visit` with every object of every layout.
  void VisitLayouts(const std::function<void(Object&, const std::string& layout)>& visit) {
    for (const std::string& layout : LayoutFiles())
      LoadTemplate(layout)->Visit([&](Object& object) { visit(object, layout); });
  }
  void Survey(Object& object) {
    for (const auto& component : object.components()) {
      Fields fields{.wantsMethods = true};
      component->Describe(fields);
      for (const Fields::Method& method : fields.methods) described.insert(NameOf(*component, method.name));
    }
    for (const std::string& method : MethodsOf(object)) Reach(object, method);
    Ref<ClipPlayer> player = object.Get<ClipPlayer>();
    if (!player) return;
    for (const std::string& path : player->clips) {
      if (Ptr<Clip> clip = Resources::Load<Clip>(Split(path, '=').back()))
        for (const Clip::Cue& cue : clip->cues) Reach(object, cue.method);
    }
  }

  /// What the layout calls on a touch of the object, or on any other event of it.
  static std::vector<std::string> MethodsOf(Object& object) {
    std::vector<std::string> methods;
    for (const auto& component : object.components()) {
      Fields fields;
      component->Describe(fields);
      for (const Fields::Field& field : fields.fields) {
        if (field.type->kind != FieldType::Kind::Event) continue;
        for (const std::string& method : static_cast<Event*>(field.address)->methods) methods.push_back(method);
      }
    }
    return methods;
  }

  /// True if the code uses the method anywhere besides defining and describing it.
  static bool IsBoundInCode(const std::string& handler) {
    static const std::map<std::string, std::string> sources = Sources();
    std::vector<std::string> names = Split(handler, '.');
    for (const auto& [file, text] : sources) {
      if (!file.ends_with(".cpp") || !HasText(text, names[1]) || !HasText(text, names[0])) continue;
      for (std::string_view line : SplitViews(text, '\n')) {
        bool isDescription = HasText(line, "METHOD(") || HasText(line, "f(\"") || HasText(line, "{\"On");
        bool isUse = HasText(line, names[1] + "(") || HasText(line, "::" + names[1]) || HasText(line, names[1] + "\"");
        if (isUse && line.starts_with(' ') && !isDescription) return true;
      }
    }
    return false;
  }

  std::set<std::string> described, reached;

 private:
  static std::string NameOf(const Component& component, std::string_view method) {
    // A method that all kinds of `PlayScreenHost` share counts as one, since not every kind has a layout that calls it.
    if (dynamic_cast<const PlayScreenHost*>(&component)) return Format("PlayScreenHost.{0}", method);
    for (auto* known = Registration::first; known; known = known->next) {
      if (known->maker == component.maker()) return Format("{0}.{1}", SplitViews(known->className, ':').back(), method);
    }
    return Format("?.{0}", method);
  }

  void Reach(Object& source, const std::string& name) {
    for (Ref<Object> object = source; object; object = object->parent()) {
      for (const auto& component : object->components()) {
        Fields fields{.wantsMethods = true};
        component->Describe(fields);
        if (std::ranges::none_of(fields.methods, [&](const auto& method) { return method.name == name; })) continue;
        reached.insert(NameOf(*component, name));
        return;
      }
    }
  }
};

TEST_F(Handlers, EachIsCalledByAWidgetOrByCode) {
  VisitLayouts([this](Object& object, const std::string&) { Survey(object); });
  std::set<std::string> unused;
  for (const std::string& handler : described) {
    if (!reached.contains(handler) && !IsBoundInCode(handler)) unused.insert(handler);
  }
  for (const std::string& handler : unused)
    EXPECT_TRUE(kCalledByNothing.contains(handler)) << "nothing calls " << handler;
  for (const std::string& handler : kCalledByNothing)
    EXPECT_TRUE(unused.contains(handler)) << handler << " is called now";
}

TEST_F(Handlers, EveryButtonLeadsSomewhere) {
  std::set<std::string> known;
  for (const auto& [file, text] : Sources()) {
    std::string word;
    for (char letter : text) {
      bool isInWord = std::isalnum(static_cast<unsigned char>(letter)) || letter == '_';
      isInWord ? word.push_back(letter) : void(known.insert(std::exchange(word, {})));
    }
  }
  std::set<std::string> deaf;
  // Add the names of layouts, too: a row in a list is a layout of its own, and the list handles its clicks.
  for (const std::string& file : Resources::BuiltIn().List("")) known.insert(Split(Split(file, '/').back(), '.')[0]);
  VisitLayouts([&](Object& object, const std::string& layout) {
    if (object.Get<Button>() && MethodsOf(object).empty() && !known.contains(Split(object.name, '.')[0]))
      deaf.insert(Format("{0}: {1}", layout, object.name));
  });
  EXPECT_THAT(deaf, testing::IsEmpty());
}

}  // namespace

TEST(TheGame, HasNoDevelopersTools) {
  for (const Registration* one = Registration::first; one; one = one->next) {
    EXPECT_THAT(one->className, testing::Not(testing::ContainsRegex("[Cc]heat|Inspector|Tool$|DevRunner")));
  }
}
