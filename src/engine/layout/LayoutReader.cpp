/*
 * Turns a layout text into a tree of objects in two passes. The first makes an object with its
 * components for each element, sets what belongs to the object itself and keeps the other
 * attributes in the element's record. The second goes through the fields of each component and
 * looks for a value by name, first among the attributes, then among the objects below. It has to
 * wait for the first, because a field may point at an object that stands further down in the text.
 * A game error in either pass gets the line of its element on the way out.
 */
#include "engine/layout/LayoutReader.h"

#include "engine/layout/Styles.h"
#include "engine/layout/Template.h"
#include "engine/layout/Xml.h"

namespace {

// Bounds the recursion in Build, and so the stack that a text can use. The root has depth 0, so an
// element at depth 200 is still read and one at 201 fails.
constexpr int kDeepestNesting = 200;

// "50%" becomes the fraction 0.5, and "*" is the same as "100%". A bare number is a length in
// units.
Extent ReadExtent(std::string_view text) {
  if (text == "auto") return {Extent::Kind::Content};
  if (text == "*") return {Extent::Kind::Fraction, 1};
  if (text.ends_with('%')) return {Extent::Kind::Fraction, ParseFloat(text.substr(0, text.size() - 1)) / 100};
  return Extent::Units(ParseFloat(text));
}

/// False when the attribute is not one of the object's own.
bool SetObjectAttribute(Object& object, std::string_view name, std::string_view text) {
  // The argument gives the type to parse and the starting value.
  auto read = [&](auto value) {
    ReadValue(text, value);
    return value;
  };
  if (name == "name") {
    object.name = text;
  } else if (name == "active") {
    object.SetActive(read(true));
  } else if (name == "angle") {
    object.SetLocalAngles({0, 0, read(0.f)});
  } else if (name == "angles") {
    object.SetLocalAngles(read(Vec3(0)));
  } else if (name == "size") {
    // A single word serves for both axes, since the first word is then also the last: "50%" sets
    // both, while "100 *" is 100 units wide and takes the whole fraction in height.
    auto words = Words(text);
    object.box.wish = {ReadExtent(At(words, 0)), ReadExtent(words.back())};
  } else if (name == "width" || name == "height") {
    // The comparison is the index: 0 for the width, 1 for the height.
    object.box.wish[name == "height"] = ReadExtent(text);
  } else {
    // The remaining names go through the same kind of field list as those of components. The
    // reader of the matching type writes straight into the object, so no copying back is needed.
    Fields plain;
    plain("layer", object.layer);
    plain("is3DRoot", object.is3DRoot);
    plain("at", object.localPosition);
    plain("scale", object.localScale);
    object.box.Describe(plain);
    auto* field = FindIf(plain.fields, [&](auto& one) { return one.name == name; });
    if (!field) return false;
    field->type->read(field->address, text);
  }
  return true;
}

class XmlReader {
 public:
  explicit XmlReader(std::string_view text) : xml_(text) {}

  Ref<Object> Read(const Ref<Object>& parent) {
    // Build appends a parent before its children, so the second pass fills components from the
    // root downwards.
    Ref<Object> root = Build(xml_.root(), parent, 0);
    for (Element& element : elements_) AtLineOf(element.node, [&] { FillComponents(element); });
    return root;
  }

 private:
  struct Attribute {
    std::string value;
    /// True if the element itself has the attribute, and no field has used it yet: in the end, that is an error. An
    /// attribute that comes from a style may go unused.
    bool isOwed;
  };
  struct Element {
    pugi::xml_node node;
    Object* object;
    Map<std::string, Attribute> attributes;
  };
  /// Where a field is looked for: in this element's attributes and among its descendants, under `prefix` + name.
  struct Scope {
    Element* element;
    std::string prefix;
  };

  // Must not be nested, or the message would get a line number twice.
  void AtLineOf(pugi::xml_node node, const std::function<void()>& step) {
    try {
      step();
    } catch (const GameError& error) {
      xml_.Fail(node, error.what());
    }
  }

  Ref<Object> Build(pugi::xml_node node, const Ref<Object>& parent, int depth) {
    if (depth > kDeepestNesting) xml_.Fail(node, "the elements are nested too deeply");
    // The reference stays good while the calls below append more elements, because a deque doesn't
    // move its items when it grows at the end.
    Element& element = elements_.emplace_back(Element{node});
    AtLineOf(node, [&] {
      element.object = MakeObject(node, parent).get();
      GatherAttributes(element);
    });
    own_[element.object] = &element;
    // The children are built outside AtLineOf, so that an error in a child carries only the
    // child's own line.
    for (pugi::xml_node child : node.children()) {
      if (child.type() == pugi::node_element) Build(child, element.object, depth + 1);
    }
    return element.object;
  }

  // A tag is "Use" for a copy of a template, the name of a flow, "Object" for a plain object, or
  // else a component class. Such a class goes before those in `component`: a tag A with
  // component="B C" gives A, B, C.
  static Ref<Object> MakeObject(pugi::xml_node node, const Ref<Object>& parent) {
    std::string_view tag = node.name();
    auto classes = Words(node.attribute("component").value());
    Ref<Object> object;
    if (tag == "Use") {
      Ref<Object> source = OtherTemplate(node.attribute("template").value());
      object = Instantiate(source, parent);
      // The copy goes by the template's name until GatherAttributes applies a `name` from a style
      // or the element.
      object->name = source->name;
    } else {
      object = Object::Create(std::string(tag), parent);
      if (auto flow = ParseEnum<Flow>(tag)) {
        object->box.flow = *flow;
      } else if (tag != "Object") {
        classes.insert(classes.begin(), tag);
      }
    }
    std::vector<Component*> added;
    for (std::string_view name : classes) {
      const Registration* known = Registration::Find(Registration::Kind::Class, name);
      if (!known) throw GameError(Format("no component class is registered as '{0}'", name));
      added.push_back(object->GetOrAdd(known->maker));
    }
    // Waits until all the named classes are on the object, so that companions are added to the
    // complete set.
    for (Component* component : added) component->AddCompanions();
    return object;
  }

  static Ref<Object> OtherTemplate(std::string_view path) {
    Ref<Object> other = LoadTemplate(path);
    if (!other) throw GameError(Format("there is no template '{0}'", path));
    return other;
  }

  // Later offers replace earlier ones: first the style called like the tag, then those in `style`
  // from left to right, then the element's own attributes. With width="100" in a style and
  // width="50" on the element, the width ends at 50.
  static void GatherAttributes(Element& element) {
    auto offer = [&](const std::string& name, const std::string& value, bool isOwed) {
      // These steer the reader itself, here and in MakeObject, and would otherwise be reported as
      // unknown fields.
      if (name == "style" || name == "component" || name == "template") return;
      bool isTaken = false;
      Explaining(name, value, [&] { isTaken = SetObjectAttribute(*element.object, name, value); });
      if (!isTaken) element.attributes.Set(name, {value, isOwed});
    };
    auto styles = Words(element.node.attribute("style").value());
    // A tag without a style of its name is normal, whereas an unknown name in `style` is an error.
    if (Styles::Find(element.node.name())) styles.insert(styles.begin(), element.node.name());
    for (std::string_view styleName : styles) {
      const Styles::Attributes* style = Styles::Find(styleName);
      if (!style) throw GameError(Format("there is no style '{0}'", styleName));
      for (const auto& [name, value] : *style) offer(name, value, false);
    }
    for (pugi::xml_attribute attribute : element.node.attributes()) offer(attribute.name(), attribute.value(), true);
  }

  static void Explaining(std::string_view name, std::string_view value, const std::function<void()>& step) {
    try {
      step();
    } catch (const GameError& error) {
      throw GameError(Format("{0}=\"{1}\": {2}", name, value, error.what()));
    }
  }

  void FillComponents(Element& element) {
    for (const auto& component : element.object->components()) {
      Fields described;
      // Goes through Fill like a described field, but in a local variable: SetEnabled runs only
      // when the component's other fields have their values.
      bool enabled = component->enabled();
      component->Describe(described);
      described("enabled", enabled);
      for (const auto& field : described.fields) {
        Fill(*field.type, field.address, field.name, {{&element, ""}}, Qualifier(element, *component, field.name));
      }
      component->SetEnabled(enabled);
    }
    // Only now has every component had its chance. Use clears the mark but leaves the attribute in
    // place, so one attribute can fill fields of the same name on several components.
    for (const auto& [name, attribute] : element.attributes) {
      if (attribute.isOwed) throw GameError(Format("nothing on '{0}' has a field '{1}'", element.object->name, name));
    }
  }

  /// An attribute may say which component it is for, as in "Sprite:color". Returns that beginning ("Sprite:") if there
  /// is such an attribute for this field of this component.
  static std::string Qualifier(const Element& element, const Component& component, std::string_view field) {
    for (const auto& [name, attribute] : element.attributes) {
      size_t colon = name.find(':');
      if (colon == std::string::npos || name.substr(colon + 1) != field) continue;
      const Registration* known = Registration::Find(Registration::Kind::Class, name.substr(0, colon));
      // For "Sprite:color" the colon is at 6, so the field is "color" and the result "Sprite:",
      // ready to be put before the name. With such an attribute, Fill doesn't look at a plain
      // "color" for this component.
      if (known && known->maker == component.maker()) return name.substr(0, colon + 1);
    }
    return {};
  }

  // An attribute for the whole field wins; otherwise the kind decides where to look. For a list of
  // records "items", the attribute "items.0.icon" makes the list one long, the record "items.0"
  // extends the prefix to "items.0.", and its field "icon" then finds the attribute. The scopes
  // are passed by value, so that a longer prefix doesn't reach the neighbouring fields.
  void Fill(const FieldType& type, void* field, const std::string& name, std::vector<Scope> scopes,
            const std::string& qualifier = {}) {
    for (const Scope& scope : scopes) {
      if (Attribute* attribute = scope.element->attributes.Find(qualifier + scope.prefix + name)) {
        attribute->isOwed = false;
        Explaining(name, attribute->value, [&] { Assign(type, field, attribute->value, *scope.element->object); });
        return;
      }
    }
    if (type.kind == FieldType::Kind::Reference) {
      if (type.target(field)) return;  // A layout that this one uses has set it.
      // The nearest object of the field's name that has the wanted component is taken. If no
      // object has the name, the reference stays null without an error.
      auto bearers = Bearers(name, scopes);
      bool isSet = std::ranges::any_of(bearers, [&](Element* bearer) { return type.point(field, *bearer->object); });
      if (!isSet && !bearers.empty()) throw GameError(Format("'{0}' lacks the component that its field wants", name));
    } else if (type.kind == FieldType::Kind::List) {
      // Counts on from the present size, so entries that are already there are kept. The first gap
      // ends the count: in an empty list, "items.0" and "items.2" give one entry.
      size_t count = type.size(field);
      while (IsMentioned(Format("{0}.{1}", name, count), scopes)) ++count;
      Resize(type, field, count, name);
      for (size_t i = 0; i < count; ++i) Fill(*type.element, type.at(field, i), Format("{0}.{1}", name, i), scopes);
    } else if (type.kind == FieldType::Kind::Record) {
      // Looked up before the prefixes grow, since the bearer has the record's own name. Below it
      // the inner fields go by their plain names. Its scope comes last, so dotted names in the
      // earlier scopes win.
      auto bearers = Bearers(name, scopes);
      for (Scope& scope : scopes) scope.prefix += name + ".";
      if (!bearers.empty()) scopes.push_back({bearers.front(), ""});
      Fields described;
      type.describe(field, described);
      for (const auto& inner : described.fields) Fill(*inner.type, inner.address, inner.name, scopes);
    }
  }

  static void Resize(const FieldType& type, void* list, size_t count, std::string_view name) {
    type.resize(list, count);
    // A list may have a fixed capacity, so its size is checked after the call.
    if (type.size(list) < count) throw GameError(Format("'{0}' holds only {1}", name, type.size(list)));
  }

  // Each word of a list's text becomes one entry, and the list takes exactly that length. For a
  // reference, an empty text or "-" clears the target, which also undoes what a used layout or a
  // style has set.
  void Assign(const FieldType& type, void* field, std::string_view text, Object& from) {
    if (type.read) {
      type.read(field, text);
    } else if (type.kind == FieldType::Kind::List) {
      auto words = Words(text);
      Resize(type, field, words.size(), text);
      for (size_t i = 0; i < words.size(); ++i) Assign(*type.element, type.at(field, i), words[i], from);
    } else if (type.kind == FieldType::Kind::Record) {
      throw GameError("a record is written field by field");
    } else if (text.empty() || text == "-") {
      type.setTarget(field, nullptr);
    } else if (!type.point(field, Resolve(text, from))) {
      throw GameError(Format("'{0}' lacks the component that the field wants", text));
    }
  }

  /// The object that an attribute names: the nearest below `from`, else the nearest below one of its parents.
  Object& Resolve(std::string_view path, Object& from) {
    if (path == ".") return from;
    if (path.starts_with('@')) return *OtherTemplate(path.substr(1));
    auto steps = SplitViews(path, '/');
    Ref<Object> found;
    // For "Panel/Title" this finds the nearest "Panel", and the later steps go down from there.
    // The climb goes on to the holder above the root, so the root can be named too, although Below
    // leaves out its starting object.
    for (Ref<Object> above = from; above && !found; above = above->parent()) {
      auto named = Below(*above, [&](const Element& element) { return element.object->name == steps[0]; });
      if (!named.empty()) found = named.front()->object;
    }
    // Below knows only objects made by elements of this text. This also gives the inner parts of a
    // used layout a chance.
    if (!found) found = from.Find(steps[0]);
    for (size_t i = 1; found && i < steps.size(); ++i) found = found->Find(steps[i]);
    if (!found) throw GameError(Format("there is no object '{0}'", path));
    return *found;
  }

  /// This file's elements below `top` that pass the test, the nearest first.
  std::vector<Element*> Below(Object& top, const std::function<bool(const Element&)>& test) {
    std::vector<Element*> found;
    for (std::deque<Object*> open{&top}; !open.empty(); open.pop_front()) {
      for (Object* child : open.front()->children()) {
        auto own = own_.find(child);
        // Objects from inside a used layout are passed over with all that hangs below them, so
        // their names can't be mistaken for names in this text.
        if (own == own_.end()) continue;
        open.push_back(child);
        if (test(*own->second)) found.push_back(own->second);
      }
    }
    return found;
  }

  // The first scope with a match decides, and the later ones are not searched.
  std::vector<Element*> Bearers(const std::string& name, const std::vector<Scope>& scopes) {
    for (const Scope& scope : scopes) {
      std::string full = scope.prefix + name;
      auto found = Below(*scope.element->object, [&](const Element& element) { return element.object->name == full; });
      if (!found.empty()) return found;
    }
    return {};
  }

  /// True if an attribute or a descendant is called `name`, or `name` with a dot and something behind it.
  bool IsMentioned(const std::string& name, const std::vector<Scope>& scopes) {
    return std::ranges::any_of(scopes, [&](const Scope& scope) {
      std::string full = scope.prefix + name;
      // The dot keeps numbers apart: "items.1" fits "items.1" and "items.1.icon", but not
      // "items.10".
      auto fits = [&](const std::string& other) { return other == full || other.starts_with(full + "."); };
      return FindIf(scope.element->attributes, [&](const auto& entry) { return fits(entry.first); }) ||
             !Below(*scope.element->object, [&](const Element& below) { return fits(below.object->name); }).empty();
    });
  }

  Xml xml_;
  std::deque<Element> elements_;
  // Points into `elements_`, which therefore must neither move nor lose its items.
  std::unordered_map<const Object*, Element*> own_;
};

}  // namespace

Ref<Object> ReadLayout(std::string_view text, const Ref<Object>& parent) {
  // Built under a holder, so that a layout that fails half-way leaves nothing behind.
  Template holder(Object::CreateTemplate("Layout"));
  Ref<Object> root = XmlReader(text).Read(holder.root);
  root->isLayoutRoot = true;
  // Takes the root away from the holder, whose destructor would otherwise destroy it on return.
  root->SetParent(parent);
  return root;
}
