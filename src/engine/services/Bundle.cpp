#include "engine/services/Bundle.h"

#include <zip.h>

#include "engine/services/Files.h"

namespace {

constexpr uint64_t kMaxFileSize = 256 << 20;

void Check(bool isGood, std::string_view folder) {
  if (!isGood) throw GameError(Format("cannot pack {0}", folder));
}

}  // namespace

Bundle::Bundle(zip* archive, std::string file) : archive_(archive), file_(std::move(file)) {
  for (int64_t i = 0; i < zip_get_num_entries(archive, 0); ++i) {
    const char* name = zip_get_name(archive, i, 0);
    std::string_view path = name ? name : "/";
    if (path.ends_with('/')) continue;
    entries_.Set(path, i);
    folder_ = path.substr(0, path.rfind('/') + 1);
  }
}

Bundle::~Bundle() { zip_discard(archive_); }

Ptr<Bundle> Bundle::Open(const std::string& file, std::function<void()> onDamage) {
  int code = 0;
  // The archive contains each file's name twice, without a checksum. The consistency check compares the two.
  if (zip* archive = zip_open(file.c_str(), ZIP_RDONLY | ZIP_CHECKCONS, &code)) {
    std::shared_ptr<Bundle> bundle(new Bundle(archive, file));
    bundle->onDamage_ = std::move(onDamage);
    return bundle;
  }
  if (code != ZIP_ER_NOENT) {
    zip_error_t error;
    zip_error_init_with_code(&error, code);
    Log::Error("bundle {0} is damaged: {1}", file, zip_error_strerror(&error));
    zip_error_fini(&error);
    if (onDamage) onDamage();
  }
  return {};
}

std::optional<std::string> Bundle::Read(std::string_view file) {
  const uint64_t* index = entries_.Find(file);
  if (!index) return {};
  zip_stat_t stat;
  if (zip_stat_index(archive_, *index, 0, &stat) == 0 && stat.size <= kMaxFileSize) {
    std::string bytes(stat.size, '\0');
    std::unique_ptr<zip_file_t, int (*)(zip_file_t*)> entry(zip_fopen_index(archive_, *index, 0), zip_fclose);
    char beyond;  // The checksum is compared on reading past the end.
    if (entry && zip_fread(entry.get(), bytes.data(), bytes.size()) == std::ssize(bytes) &&
        zip_fread(entry.get(), &beyond, 1) == 0) {
      return bytes;
    }
  }
  Log::Error("bundle {0} is damaged at {1}", file_, file);
  if (onDamage_) std::exchange(onDamage_, {})();
  return {};
}

std::vector<std::string> Bundle::List(std::string_view folder) { return entries_.List(folder); }

std::string Bundle::Pack(AssetStore& store, std::string_view folder) {
  if (folder.ends_with('/')) folder.remove_suffix(1);
  TemporaryFolder scratch;
  std::deque<std::string> contents;  // The library reads these when it closes the archive.
  std::unique_ptr<zip, void (*)(zip*)> archive(zip_open((scratch / "bundle").c_str(), ZIP_CREATE, nullptr),
                                               zip_discard);
  Check(archive != nullptr, folder);

  std::tm fixedDay{.tm_hour = 12, .tm_mday = 1, .tm_year = 100};
  for (const auto& file : store.List(folder)) {
    if (file.find('/', folder.size() + 1) != file.npos) continue;
    auto bytes = store.Read(file);
    Check(bytes.has_value(), file);
    contents.push_back(std::move(*bytes));
    zip_source_t* source = zip_source_buffer(archive.get(), contents.back().data(), contents.back().size(), 0);
    int64_t index = zip_file_add(archive.get(), file.c_str(), source, ZIP_FL_ENC_UTF_8);
    if (index < 0) zip_source_free(source);
    Check(index >= 0, file);
    zip_file_set_mtime(archive.get(), index, std::mktime(&fixedDay), 0);
    zip_set_file_compression(archive.get(), index,
                             file.ends_with(".png") || file.ends_with(".jpg") ? ZIP_CM_STORE : ZIP_CM_DEFLATE, 1);
  }
  // The library can't write an archive without entries. Such an archive consists only of this end record.
  if (contents.empty()) return "PK\5\6" + std::string(18, '\0');
  Check(zip_close(archive.get()) == 0, folder);
  archive.release();
  return Files::Read(scratch / "bundle").value();
}
