#include "engine/services/Resources.h"

#include "engine/layout/Template.h"
#include "engine/services/Files.h"
#include "engine/services/FolderStore.h"

namespace {

/// `content/` lies in the program's folder, or in one above it.
std::vector<std::string> BuiltInFolders() {
  std::filesystem::path program = Files::ProgramFolder(), top = program;
  while (top.has_relative_path() && !Files::Exists(top / "content")) top = top.parent_path();
  return {(top.has_relative_path() ? top : program) / "content", program / "generated"};
}

FolderStore& BuiltInStore() {
  static auto* const store = new FolderStore(BuiltInFolders());
  return *store;
}

}  // namespace

std::shared_ptr<void> AssetStore::Load(std::string_view path, std::type_index type,
                                       std::span<const char* const> extensions, Decoder decode) {
  // An empty entry is made first. If the file is missing, the entry stays, so that the file is not looked for again. If
  // the file refers to itself, the entry ends the loop.
  std::pair key(type, ToLower(path));
  if (auto [place, isNew] = loaded_.try_emplace(key); !isNew) return place->second;

  std::shared_ptr<void> asset;
  for (const char* extension : extensions) {
    std::string file = std::string(path) + extension;
    if (auto bytes = Read(file)) {
      Guarded(file, [&] { asset = decode({std::string(path), std::move(*bytes), *this}); });
      break;
    }
  }
  return loaded_[key] = asset;
}

void AssetStore::ReleaseUnused() {
  auto isUnused = [](const auto& entry) {
    return entry.second.use_count() == 1 && entry.first.first != typeid(Template);
  };
  // Freeing one asset may leave another one without users.
  while (std::erase_if(loaded_, isUnused) > 0) {
  }
}

void AssetStore::Forget(std::string_view path) {
  std::erase_if(loaded_, [lower = ToLower(path)](const auto& entry) { return entry.first.second == lower; });
}

AssetStore& Resources::BuiltIn() { return BuiltInStore(); }
void Resources::Override(std::string_view file, std::string bytes) { BuiltInStore().Override(file, std::move(bytes)); }
void Resources::ClearOverrides() { BuiltInStore().ClearOverrides(); }

bool Resources::CheckFolders() {
  for (const std::string& folder : BuiltInFolders()) {
    if (Files::Exists(folder)) continue;
    Log::Error("The folder {0} is missing; start the game with ./play from a complete checkout.", folder);
    return false;
  }
  return true;
}
