#include "engine/layout/Template.h"
#include "engine/ui/Clip.h"
#include "engine/ui/ClipPlayer.h"
#include "match/presentation/hosts/PlayScreenHost.h"
#include "tests/support/GameTest.h"
#include "tests/support/engine/Repository.h"

namespace {

/// Described for layouts that may want them, or for screens that have no way in yet.
const std::set<std::string> kCalledByNothing = {"ListTypePlayerCardUI.OnCardCheck",
                                                "MainMenuSceneUI.OnChainShop",
                                                "MainMenuSceneUI.OnMissionPackage",
                                                "MainMenuSceneUI.OnMonthly",
                                                "MainMenuSceneUI.OnNewUser",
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

/// Finds out, over all layouts, which of the described methods an event or a clip reaches.
class Handlers : public GameTest {
 protected:
  void Survey(Object& object) {
    for (const auto& component : object.components()) {
      Fields fields{.wantsMethods = true};
      component->Describe(fields);
      for (const Fields::Method& method : fields.methods) described.insert(NameOf(*component, method.name));
      for (const Fields::Field& field : fields.fields) {
        if (field.type->kind != FieldType::Kind::Event) continue;
        for (const std::string& method : static_cast<Event*>(field.address)->methods) Reach(object, method);
      }
    }
    Ref<ClipPlayer> player = object.Get<ClipPlayer>();
    if (!player) return;
    for (const std::string& path : player->clips) {
      if (Ptr<Clip> clip = Resources::Load<Clip>(Split(path, '=').back()))
        for (const Clip::Cue& cue : clip->cues) Reach(object, cue.method);
    }
  }

  /// Somewhere the code hands the method on, calls it besides defining it, or names it to an event.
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
    // Each serves the layout of any host.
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
  for (const std::string& file : Resources::BuiltIn().List("")) {
    if (!file.ends_with(".xml")) continue;
    std::string text = *Resources::BuiltIn().Read(file);
    if (HasText(text, "</Styles>") || HasText(text, "</Clip>")) continue;
    LoadTemplate(file.substr(0, file.size() - 4))->Visit([this](Object& object) { Survey(object); });
  }
  std::set<std::string> unused;
  for (const std::string& handler : described) {
    if (!reached.contains(handler) && !IsBoundInCode(handler)) unused.insert(handler);
  }
  for (const std::string& handler : unused)
    EXPECT_TRUE(kCalledByNothing.contains(handler)) << "nothing calls " << handler;
  for (const std::string& handler : kCalledByNothing)
    EXPECT_TRUE(unused.contains(handler)) << handler << " is called now";
}

}  // namespace

TEST(TheGame, KnowsNoTool) {
  for (const Registration* one = Registration::first; one; one = one->next) {
    EXPECT_THAT(one->className, testing::Not(testing::ContainsRegex("[Cc]heat|Inspector|Tool$|DevRunner")));
  }
}
