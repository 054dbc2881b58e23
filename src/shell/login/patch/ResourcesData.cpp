/*
 * Turns the JSON index of bundles into a list and back, and edits that list by bundle name. Parse
 * accepts an index as a whole or not at all, so callers never work with half of one. Add and Set
 * keep names unique: the first leaves an existing entry alone, the second overwrites it.
 */
#include "shell/login/patch/ResourcesData.h"

#include "engine/services/Files.h"
#include "engine/services/Json.h"

std::optional<ResourcesData> ResourcesData::Parse(std::string_view json) {
  ResourcesData index;
  // Guarded turns the errors thrown inside into false, so a damaged text gives an empty result
  // instead of ending the login routine.
  bool isGood = Guarded("asset index", [&] {
    Json root = ParseJson(json);
    const Json* list = JsonArray(root, "assetBundleList");
    // An answer without a list must not count as an empty index: every bundle would be deleted.
    if (!list) throw GameError("no list of bundles");
    for (const Json& item : *list) {
      AssetBundleData entry{JsonString(item, "bundleName").value_or(""), JsonString(item, "crc"),
                            JsonString(item, "crc32"), JsonString(item, "targetDirName"),
                            JsonInt(item, "bytes").value_or(0)};
      // The name is later joined to the bundle directory to write and delete files, so it must not
      // contain a path. One bad entry rejects the entire index.
      if (!Files::IsPlainName(entry.bundleName) || entry.bytes < 0) throw GameError("bad entry " + entry.bundleName);
      // If a name occurs twice, the first entry counts.
      index.Add(std::move(entry));
    }
  });
  return isGood ? std::optional(std::move(index)) : std::nullopt;
}

std::string ResourcesData::ToJson() const {
  // An absent value becomes null rather than an empty text, so that an entry without a checksum
  // remains recognisable as such.
  auto text = [](const std::optional<std::string>& value) { return value ? Json(*value) : Json(); };
  Json list = Json::array();
  for (const auto& entry : assetBundleList) {
    list.push_back({{"bundleName", entry.bundleName},
                    {"crc", text(entry.crc)},
                    {"crc32", text(entry.crc32)},
                    {"targetDirName", text(entry.targetDirName)},
                    {"bytes", entry.bytes}});
  }
  return WriteJson({{"assetBundleList", std::move(list)}});
}

int64_t ResourcesData::totalBytes() const {
  // Sums in 64 bits, because the sizes are ints and several large bundles together could exceed
  // that range.
  int64_t total = 0;
  for (const auto& entry : assetBundleList) total += entry.bytes;
  return total;
}

// The pointer leads into the list, so it must not be used after a change to the list. Null if the
// name is unknown.
const ResourcesData::AssetBundleData* ResourcesData::Find(std::string_view name) const {
  return FindIf(assetBundleList, [&](const auto& entry) { return entry.bundleName == name; });
}

void ResourcesData::Add(AssetBundleData entry) {
  if (!HasBundleName(entry.bundleName)) assetBundleList.push_back(std::move(entry));
}

// The download uses this to replace the outdated entry of a changed bundle; Add would keep the old
// one.
void ResourcesData::Set(AssetBundleData entry) {
  auto old = std::ranges::find(assetBundleList, entry.bundleName, &AssetBundleData::bundleName);
  (old == assetBundleList.end() ? assetBundleList.emplace_back() : *old) = std::move(entry);
}

void ResourcesData::Remove(const std::string& name) {
  std::erase_if(assetBundleList, [&](const auto& entry) { return entry.bundleName == name; });
}
