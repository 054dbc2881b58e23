/*
 * Turns the JSON of an animator controller into flat tables of parameters, clips, nodes,
 * behaviours and gaits that refer to one another by index, and finds nodes and parameters in them
 * by the hash of their name. Reading goes through the tables in order, since nodes name clips and
 * parameters, and makes a second pass over the nodes to join them with transitions and entries. A
 * wrong name or a broken rule throws and ends the load, while a missing motion is logged and the
 * load goes on.
 */
#include "engine/anim/AnimatorController.h"

#include "engine/services/Json.h"

namespace {

using Controller = AnimatorController;

class Reader {
 public:
  explicit Reader(Controller& controller) : controller_(controller) {}

  // A file without nodes ends early and needs no "start". `Animator::SetController` builds no
  // state machine for such a controller.
  void Read(const Json& root) {
    for (const Json& parameter : List(root, "parameters")) AddParameter(parameter);
    for (const Json& clip : List(root, "clips")) AddClip(clip);
    for (const Json& node : List(root, "nodes")) AddNode(node);
    // Comes after all nodes were added, because a transition may lead to a later node.
    for (const Json& node : List(root, "nodes")) Connect(node);
    if (controller_.nodes.empty()) return;
    controller_.start = NodeAt(root.at("start"));
    if (controller_.nodes[controller_.start].isGroup()) throw GameError("it starts at no state");
    for (const Json& gait : List(root, "gaits")) AddGait(gait);
    if (root.contains("speed")) controller_.speedParameter = ParameterNamed(root["speed"]);
    controller_.head = root.value("head", "");
  }

 private:
  // A list that is left out reads as empty. The empty array is static because a reference to it is
  // returned.
  static const Json& List(const Json& object, std::string_view key) {
    static const Json none = Json::array();
    const Json* list = JsonArray(object, key);
    return list ? *list : none;
  }

  // Throws where `FindNode` and `FindParameter` return `kNone`, so a misspelt name in the file
  // stops the load.
  static int Index(const std::unordered_map<int, int>& byHash, const std::string& name) {
    auto found = byHash.find(NameHash(name));
    if (found == byHash.end()) throw GameError(Format("there is no '{0}'", name));
    return found->second;
  }

  // The new index is the map's size before the insertion: 0 for the first name, 1 for the second.
  // It matches the place in the vector only if the caller appends exactly one item for each name
  // registered. Two different names with the same hash also count as a duplicate.
  static void Register(std::unordered_map<int, int>& byHash, const std::string& name) {
    if (!byHash.emplace(NameHash(name), Count(byHash)).second) throw GameError(Format("'{0}' is there twice", name));
  }

  static BehaviourRegistration::Maker MakerOf(const std::string& name) {
    for (auto* entry = BehaviourRegistration::first; entry; entry = entry->next) {
      if (entry->name == name) return entry->maker;
    }
    throw GameError(Format("there is no behaviour '{0}'", name));
  }

  int NodeAt(const std::string& path) const { return Index(controller_.nodeByHash, path); }
  int ParameterNamed(const std::string& name) const { return Index(controller_.parameterByHash, name); }

  void AddParameter(const Json& parameter) {
    std::string name = parameter.at(0);
    auto kind = ParseEnum<ParameterKind>(parameter.at(1).get<std::string>());
    if (!kind) throw GameError(Format("'{0}' is of no known kind", name));
    Register(controller_.parameterByHash, name);
    controller_.parameters.push_back({name, *kind});
  }

  void AddClip(const Json& json) {
    MotionClip clip{.name = json.at("name"),
                    .motion = MotionAt(json.value("motion", "")),
                    .from = json.value("from", 0.f),
                    .to = json.value("to", 1.f),
                    .mirrored = json.value("mirrored", false),
                    .isGait = json.value("gait", false)};
    // A length in the file wins. Otherwise it is the played share of the motion: 2 seconds from
    // 0.75 to 0.25 gives 2 * 0.5 = 1 second, since a clip may run backwards. Without a motion it
    // is 1 second.
    clip.length = json.value("length", clip.motion ? clip.motion->length * std::abs(clip.to - clip.from) : 1);
    // Written as a negation so that NaN is refused too.
    if (!(clip.length > 0)) throw GameError(Format("the clip '{0}' takes no time", clip.name));
    Register(clipByHash_, clip.name);
    controller_.clips.push_back(clip);
  }

  // A gait whose motion is missing is left out. The first one kept sets the skeleton for the rest
  // and may have no ground speed.
  void AddGait(const Json& json) {
    Gait gait{MotionAt(json.at("motion")), json.value("heading", 0.f), json.value("mirrored", false)};
    if (!gait.motion) return;
    auto& gaits = controller_.gaits;
    if (!gaits.empty() && (gait.motion->groundSpeed <= 0 || gait.motion->skeleton != gaits.front().motion->skeleton)) {
      throw GameError("a gait needs a ground speed, and the bones of the others");
    }
    gaits.push_back(gait);
  }

  // An empty path means no motion and gives no warning. A missing one is reported once, however
  // many clips and gaits use it.
  Ptr<Motion> MotionAt(const std::string& path) {
    if (path.empty()) return {};
    Ptr<Motion> motion = Resources::Load<Motion>(path);
    if (!motion && missing_.insert(path).second) Log::Warning("The motion '{0}' is missing", path);
    return motion;
  }

  // The part of the path before the last dot names the group, which must come earlier in the file.
  // If "Bat" is node 0 and "Bat.Swing" node 1, the latter's lineage is {0, 1}. Behaviours are
  // inherited as indices, so a group and the nodes inside it share the same entries, outermost
  // first.
  void AddNode(const Json& json) {
    Controller::Node node{.path = json.at("path")};
    node.hash = NameHash(node.path);
    if (size_t dot = node.path.rfind('.'); dot != std::string::npos) {
      const Controller::Node& group = controller_.nodes[NodeAt(node.path.substr(0, dot))];
      node.lineage = group.lineage;
      node.behaviours = group.behaviours;
    }
    Register(controller_.nodeByHash, node.path);
    // The node is not in the table yet, so the count is its own index.
    node.lineage.push_back(Count(controller_.nodes));
    if (json.contains("behaviour")) {
      node.behaviours.push_back(Count(controller_.behaviours));
      controller_.behaviours.push_back(
          {MakerOf(json["behaviour"]), json.value("settings", StateBehaviour::Settings()), node.lineage.back()});
    }
    if (json.contains("clip")) node.clip = Index(clipByHash_, json["clip"]);
    if (json.contains("mirror")) node.mirror = ParameterNamed(json["mirror"]);
    node.speed = json.value("speed", 1.f);
    node.loop = json.value("loop", false);
    node.playBlend = json.value("playBlend", 0.f);
    node.blow = json.value("blow", -1.f);
    node.isCommitted = json.value("committed", false);
    if (const Json* stage = JsonObject(json, "stage")) {
      node.stage = {
          {stage->value("x", 0.f), 0, stage->value("z", 0.f)}, stage->value("facing", 0.f), stage->value("turn", 0.f)};
    }
    controller_.nodes.push_back(std::move(node));
  }

  // No node is added during this pass, so the reference stays valid. Transitions may lead to any
  // node, entries only to nodes inside this one.
  void Connect(const Json& json) {
    Controller::Node& node = controller_.nodes[NodeAt(json.at("path"))];
    for (const Json& transition : List(json, "transitions")) node.transitions.push_back(ReadTransition(transition));
    for (const Json& entry : List(json, "entries")) {
      node.entries.push_back(ReadTransition(entry));
      const std::string& inside = controller_.nodes[node.entries.back().target].path;
      // The added dot keeps "Batter.Run" from passing as a part of "Bat".
      if (!inside.starts_with(node.path + ".")) throw GameError(Format("'{0}' lies outside '{1}'", inside, node.path));
    }
    // The last entry must hold whatever the parameters are, so that there is a way in when no
    // other entry fits.
    if (node.isGroup() && (node.entries.empty() || !node.entries.back().conditions.empty())) {
      throw GameError(Format("the group '{0}' needs a last entry without conditions", node.path));
    }
  }

  // Serves transitions and entries alike. A condition is an array of parameter, sign and value;
  // without "when" there are none.
  Controller::Transition ReadTransition(const Json& json) const {
    Controller::Transition transition{NodeAt(json.at("to")),     {},
                                      json.value("at", 0.f),     json.value("blend", 0.f),
                                      json.value("jump", false), json.value("urgent", false)};
    for (const Json& condition : List(json, "when")) {
      transition.conditions.push_back({ParameterNamed(condition.at(0)), TestOf(condition.at(1)), condition.at(2)});
    }
    return transition;
  }

  static Controller::Condition::Test TestOf(const std::string& sign) {
    using enum Controller::Condition::Test;
    if (sign == "==") return Equal;
    if (sign == "!=") return NotEqual;
    if (sign == "<") return Less;
    if (sign == ">") return Greater;
    throw GameError(Format("'{0}' is no comparison", sign));
  }

  Controller& controller_;
  std::unordered_map<int, int> clipByHash_;
  std::set<std::string> missing_;
};

}  // namespace

// Errors of the JSON library, such as a missing key or a value of the wrong type, leave here as
// `GameError`, like those the reader throws itself.
Ptr<AnimatorController> AnimatorController::Decode(const AssetFile& file) {
  auto controller = MakePtr<AnimatorController>();
  try {
    Reader(*controller).Read(ParseJson(file.bytes));
  } catch (const Json::exception& error) {
    throw GameError(error.what());
  }
  return controller;
}

int AnimatorController::FindNode(int hash) const {
  auto found = nodeByHash.find(hash);
  return found == nodeByHash.end() ? kNone : found->second;
}

// A parameter of another kind counts as not found, so `Animator::SetFloat` on an `Int` parameter
// changes nothing.
int AnimatorController::FindParameter(int hash, ParameterKind kind) const {
  auto found = parameterByHash.find(hash);
  return found == parameterByHash.end() || parameters[found->second].kind != kind ? kNone : found->second;
}
