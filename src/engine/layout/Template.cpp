/*
 * Chooses the reader by the first bytes of a file, and supplies a generated layout for a
 * registered path that has no file.
 */
#include "engine/layout/Template.h"

#include "engine/layout/DefaultLayout.h"
#include "engine/layout/LayoutReader.h"
#include "engine/layout/ModelReader.h"

Ptr<Template> Template::Decode(const AssetFile& file) {
  return MakePtr<Template>(file.bytes.starts_with("glTF") ? ReadModel(file) : ReadLayout(file.bytes));
}

Ref<Object> LoadTemplate(std::string_view path) {
  if (Ptr<Template> layout = Resources::Load<Template>(path)) return layout->root;

  // Never destroyed, so no objects are torn down while the program exits.
  static auto& defaults = *new std::map<const Registration*, Ref<Object>>;
  const Registration* registered = Registration::Find(Registration::Kind::Template, path);
  if (!registered) return {};
  Ref<Object>& made = defaults[registered];
  // If a built-in layout text exists but didn't load, the result is null and not a default that
  // would hide the failure.
  bool isDamaged = !made && Resources::BuiltIn().Read(std::string(path) + ".xml");
  if (!made && !isDamaged) made = MakeDefaultLayout(*registered);
  return made;
}
