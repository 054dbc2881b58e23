/*
 * Reads a clip from XML and works out a track's value at a given time. Decode gathers the tracks
 * and cues, stretches the length to hold them all, and sorts the cues. ReadTrack refuses empty or
 * unordered keys, because ValueAt relies on both.
 */
#include "engine/ui/Clip.h"

#include "engine/layout/Xml.h"

namespace {

// Without the attribute, the given value is returned; it also settles the type.
template <class T>
T Attribute(pugi::xml_node node, const char* name, T value) {
  if (pugi::xml_attribute attribute = node.attribute(name)) ReadValue(attribute.value(), value);
  return value;
}

// Four numbers are taken as they are. Otherwise up to three are read and the fourth is 1; z starts
// at 1 for a scale and at 0 for the rest.
Vec4 ReadKeyValue(std::string_view text, ClipProperty property) {
  auto words = Words(text);
  if (words.size() == 4)
    return {ParseFloat(words[0]), ParseFloat(words[1]), ParseFloat(words[2]), ParseFloat(words[3])};
  Vec3 value(0, 0, property == ClipProperty::Scale);
  ReadValue(text == "true" ? "1" : text == "false" ? "0" : text, value);
  return {value, 1};
}

Clip::Track ReadTrack(pugi::xml_node node) {
  std::optional<ClipProperty> property = ParseEnum<ClipProperty>(node.name());
  if (!property) throw GameError(Format("there is no track '{0}'", node.name()));
  Clip::Track track{*property, node.attribute("target").value(),   Attribute(node, "ease", Ease::Linear),
                    {},        node.attribute("property").value(), Attribute(node, "slot", 0)};
  for (std::string_view text : SplitViews(node.attribute("keys").value(), ';')) {
    auto parts = SplitViews(text, ':');
    if (parts.size() != 2) throw GameError("keys are written 'seconds: value; seconds: value'");
    Clip::Key key{ParseFloat(parts[0]), ReadKeyValue(TrimView(parts[1]), *property)};
    // Equal times are allowed and make a sudden jump: at that moment the later key counts.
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
        // With a length of 1 and a call at 1.5, the clip lasts 1.5.
        clip.length = std::max(clip.length, clip.cues.back().time);
      } else {
        clip.tracks.push_back(ReadTrack(node));
        clip.length = std::max(clip.length, clip.tracks.back().keys.back().time);
      }
    } catch (const GameError& error) {
      xml.Fail(node, error.what());
    }
  }
  // This must wait until the length is final. The stable sort then keeps it behind other calls at
  // the same time.
  if (pugi::xml_attribute end = xml.root().attribute("onEnd")) clip.cues.push_back({clip.length, end.value()});
  std::ranges::stable_sort(clip.cues, {}, &Cue::time);
  return MakePtr<Clip>(std::move(clip));
}

// Before the first key its value holds, and after the last key the last one. With linear easing,
// keys of 0 at 0 s and 10 at 2 s give 2.5 at 0.5 s. The next key is strictly later than `time`, so
// the divisor is above 0.
Vec4 Clip::Track::ValueAt(float time) const {
  auto next = std::ranges::upper_bound(keys, time, {}, &Key::time);
  if (next == keys.begin()) return next->value;
  const Key& last = *std::prev(next);
  // Showing and hiding has no halfway, so the last key holds until the next.
  if (next == keys.end() || property == ClipProperty::Active) return last.value;
  return glm::mix(last.value, next->value, Eased(ease, (time - last.time) / (next->time - last.time)));
}
