#include "engine/ui/Clip.h"

#include "engine/layout/Xml.h"

namespace {

template <class T>
T Attribute(pugi::xml_node node, const char* name, T value) {
  if (pugi::xml_attribute attribute = node.attribute(name)) ReadValue(attribute.value(), value);
  return value;
}

Clip::Track ReadTrack(pugi::xml_node node) {
  std::optional<ClipProperty> property = ParseEnum<ClipProperty>(node.name());
  if (!property) throw GameError(Format("there is no track '{0}'", node.name()));
  Clip::Track track{*property, node.attribute("target").value(), Attribute(node, "ease", Ease::Linear), {}};
  for (std::string_view text : SplitViews(node.attribute("keys").value(), ';')) {
    auto parts = SplitViews(text, ':');
    if (parts.size() != 2) throw GameError("keys are written 'seconds: value; seconds: value'");
    Clip::Key key{ParseFloat(parts[0]), Vec3(0, 0, *property == ClipProperty::Scale)};
    std::string_view value = TrimView(parts[1]);
    ReadValue(value == "true" ? "1" : value == "false" ? "0" : value, key.value);
    if (!track.keys.empty() && key.time < track.keys.back().time) throw GameError("the keys are out of order");
    track.keys.push_back(key);
  }
  if (track.keys.empty()) throw GameError("a track needs keys");
  return track;
}

}  // namespace

Ptr<Clip> Clip::Decode(const AssetFile& file) {
  Xml xml(file.bytes);
  if (std::string_view(xml.root().name()) != "Clip") xml.Fail(xml.root(), "this is no clip");
  Clip clip{{}, {}, Attribute(xml.root(), "length", 0.f), Attribute(xml.root(), "loop", false)};
  for (pugi::xml_node node : xml.root().children()) {
    try {
      if (std::string_view(node.name()) == "Call") {
        clip.cues.push_back({Attribute(node, "time", 0.f), node.attribute("method").value()});
        clip.length = std::max(clip.length, clip.cues.back().time);
      } else {
        clip.tracks.push_back(ReadTrack(node));
        clip.length = std::max(clip.length, clip.tracks.back().keys.back().time);
      }
    } catch (const GameError& error) {
      xml.Fail(node, error.what());
    }
  }
  if (pugi::xml_attribute end = xml.root().attribute("onEnd")) clip.cues.push_back({clip.length, end.value()});
  std::ranges::stable_sort(clip.cues, {}, &Cue::time);
  return MakePtr<Clip>(std::move(clip));
}

Vec3 Clip::Track::ValueAt(float time) const {
  auto next = std::ranges::upper_bound(keys, time, {}, &Key::time);
  if (next == keys.begin()) return next->value;
  const Key& last = *std::prev(next);
  if (next == keys.end() || property == ClipProperty::Active) return last.value;
  return glm::mix(last.value, next->value, Eased(ease, (time - last.time) / (next->time - last.time)));
}
