#include "engine/layout/Template.h"

#include "engine/layout/DefaultLayout.h"
#include "engine/layout/LayoutReader.h"

Ptr<Template> Template::Decode(const AssetFile& file) {
  static std::set<std::string> beingRead;
  auto [place, isNew] = beingRead.insert(ToLower(file.path));
  if (!isNew) throw GameError("the layout uses itself");
  try {
    auto decoded = MakePtr<Template>(ReadLayout(file.bytes));
    beingRead.erase(place);
    return decoded;
  } catch (...) {
    beingRead.erase(place);
    throw;
  }
}

Ref<Object> LoadTemplate(std::string_view path) {
  if (Ptr<Template> layout = Resources::Load<Template>(path)) return layout->root;

  static auto& defaults = *new std::map<const Registration*, Ref<Object>>;
  const Registration* registered = Registration::Find(Registration::Kind::Template, path);
  if (!registered) return {};
  Ref<Object>& made = defaults[registered];
  bool isDamaged = !made && Resources::BuiltIn().Read(std::string(path) + ".xml");
  if (!made && !isDamaged) made = MakeDefaultLayout(*registered);
  return made;
}
