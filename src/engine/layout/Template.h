#pragma once

#include "engine/scene/Object.h"
#include "engine/services/Resources.h"

/// The objects of one layout or model file, outside any scene, to be copied with `Instantiate`.
class Template {
 public:
  static constexpr std::array extensions{".xml", ".glb"};
  static Ptr<Template> Decode(const AssetFile& file);

  explicit Template(Ref<Object> root) : root(std::move(root)) {}
  Template(const Template&) = delete;
  ~Template() { Destroy(root); }

  const Ref<Object> root;
};

/// Loads a layout or model file by its path in `Resources`. If there is no file, returns the default layout of the
/// class that a `TEMPLATE` line registers for the path; null without such a line.
Ref<Object> LoadTemplate(std::string_view path);

/// The component on that template's root.
template <class T>
Ref<T> LoadTemplate(std::string_view path) {
  Ref<Object> root = LoadTemplate(path);
  return root ? root->Get<T>() : Ref<T>();
}
