#include "engine/services/Preferences.h"

#include "engine/services/Files.h"
#include "engine/services/Json.h"

namespace {

struct Store {
  /// Empty keeps the values in memory only.
  std::string file;
  Json values = Json::object();
};

std::optional<Store>& Chosen() {
  static auto* const store = new std::optional<Store>;
  return *store;
}

Store& Current() {
  if (!Chosen()) Preferences::UseFile(Files::Combine(Files::DataFolder(), "preferences.json"));
  return *Chosen();
}

void Save() {
  if (!Current().file.empty()) Files::Write(Current().file, WriteJson(Current().values));
}

const Json* Find(std::string_view key) {
  auto found = Current().values.find(std::string(key));
  return found == Current().values.end() ? nullptr : &*found;
}

template <class T>
T Get(std::string_view key, bool (Json::*hasType)() const, T fallback) {
  const Json* value = Find(key);
  return value && (value->*hasType)() ? value->get<T>() : fallback;
}

void Set(std::string_view key, Json value) {
  const Json* old = Find(key);
  if (old && *old == value && old->is_number_float() == value.is_number_float()) return;
  Current().values[std::string(key)] = std::move(value);
  Save();
}

/// The file in which `SetSafe` keeps a copy of that value; empty if the preferences are only kept in memory.
std::string SafeCopyOf(std::string_view key) {
  const std::string& file = Current().file;
  return file.empty() ? "" : std::filesystem::path(file).replace_filename(key).string();
}

}  // namespace

bool Preferences::HasKey(std::string_view key) { return Find(key) != nullptr; }
int Preferences::GetInt(std::string_view key, int fallback) { return Get(key, &Json::is_number_integer, fallback); }
float Preferences::GetFloat(std::string_view key, float fallback) { return Get(key, &Json::is_number_float, fallback); }
std::string Preferences::GetString(std::string_view key, std::string_view fallback) {
  return Get(key, &Json::is_string, std::string(fallback));
}

void Preferences::SetInt(std::string_view key, int value) { Set(key, value); }
void Preferences::SetFloat(std::string_view key, float value) { Set(key, value); }
void Preferences::SetString(std::string_view key, std::string_view value) { Set(key, value); }

void Preferences::DeleteKey(std::string_view key) {
  if (std::string copy = SafeCopyOf(key); Files::Exists(copy)) Files::Delete(copy);
  if (Current().values.erase(std::string(key)) > 0) Save();
}

std::string Preferences::GetSafe(std::string_view key) {
  std::string copy = Files::Read(SafeCopyOf(key)).value_or("");
  return copy.empty() ? GetString(key) : copy;
}

bool Preferences::SetSafe(std::string_view key, const std::string& value) {
  SetString(key, value);
  std::string copy = SafeCopyOf(key);
  if (copy.empty()) return true;
  return (Files::Read(copy) == value || Files::Write(copy, value)) && Files::KeepsData();
}

void Preferences::DeleteAll() {
  Current().values.clear();
  Save();
}

void Preferences::UseFile(std::string file) {
  Chosen() = Store{file};
  if (!Files::Exists(file)) return;
  if (auto values = TryParseJson(Files::Read(file).value_or("")); values && values->is_object()) {
    Chosen()->values = std::move(*values);
  } else {
    Log::Warning("{0} is damaged; it is set aside as {0}.damaged and the settings start anew", file);
    Files::Move(file, file + ".damaged");
  }
}

void Preferences::UseMemory() { Chosen() = Store{}; }
