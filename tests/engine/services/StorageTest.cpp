/*
 * Checks what the engine keeps on disk: files, preferences, assets looked up over several folders,
 * and bundles, together with the JSON they may hold and the names of languages. Most tests write
 * into a temporary folder, damage or replace something there, open it again and compare the result
 * with the captured log. Preferences and the data folder are shared by the whole process, so tests
 * that redirect them must put them back.
 */
#include <fstream>

#include "engine/services/Bundle.h"
#include "engine/services/Files.h"
#include "engine/services/FolderStore.h"
#include "engine/services/Json.h"
#include "engine/services/Platform.h"
#include "engine/services/Preferences.h"

using testing::ElementsAre;

namespace {

class Storage : public testing::Test {
 protected:
  // Preferences must let go of the temporary folder, or a later test would go on writing to it.
  ~Storage() override { Preferences::UseMemory(); }

  TemporaryFolder folder;
  Log::Capture log;
};

// A minimal asset: the store tries the listed extensions and passes the bytes to Decode. Text that
// is no number makes the load fail.
struct NumberAsset {
  static constexpr std::array extensions{".txt"};
  static Ptr<NumberAsset> Decode(const AssetFile& file) {
    return MakePtr<NumberAsset>(NumberAsset{ParseInt(file.bytes)});
  }
  int value;
};

}  // namespace

TEST_F(Storage, PathsCannotLeaveTheirFolder) {
  // Only a whole part ".." climbs; "..b" is an ordinary name. In "a/../../b" the second climb
  // leaves the folder.
  EXPECT_EQ(Files::Combine("/data/", "a/..b"), "/data/a/..b");
  for (const char* bad : {"/etc/passwd", "..", "a/../../b"})
    EXPECT_THROW(Files::Combine("/data", bad), GameError) << bad;
}

TEST_F(Storage, WritingAFileLeavesNoTemporaryOne) {
  EXPECT_TRUE(Files::Write(folder / "a/b", "old and long"));
  // The new text is shorter, so leftovers of the old one would show. The three bytes in front are
  // the UTF-8 byte order mark, which ReadText removes.
  EXPECT_TRUE(Files::Write(folder / "a/b", "\xEF\xBB\xBFnew"));
  EXPECT_TRUE(Files::Append(folder / "a/b", "er"));
  EXPECT_EQ(Files::ReadText(folder / "a/b"), "newer");
  // "a" is a folder by now and cannot be replaced by a file. The failure gives the one logged
  // error, and no temporary file stays behind.
  EXPECT_FALSE(Files::Write(folder / "a", "over a folder"));
  EXPECT_THAT(Files::List(folder.path()), ElementsAre());
  EXPECT_EQ(log.errors.size(), 1u);
  EXPECT_GT(Files::FreeSpace(folder / "not/yet/there"), 0);
}

TEST_F(Storage, ADataFolderThatCannotBeWrittenGetsASubstitute) {
  std::string usual = Files::DataFolder();
  // /dev/null is no folder, so nothing can be created below it, whatever rights the user has.
  setenv("BASEBALL_DATA", "/dev/null/data", 1);
  Files::SetDataFolder("");
  EXPECT_TRUE(Files::Write(Files::Combine(Files::DataFolder(), "file"), "x"));
  EXPECT_TRUE(log.Has("/dev/null/data cannot be written"));
  unsetenv("BASEBALL_DATA");
  Files::SetDataFolder(usual);
}

TEST_F(Storage, PreferencesOutlastARestartWithTheirTypes) {
  Preferences::UseFile(folder / "p");
  Preferences::SetInt("volume", 1);
  // The later call also changes the type from int to float, though the number is the same.
  Preferences::SetFloat("volume", 1);
  Preferences::SetFloat("rate", 0.1f);
  Preferences::SetString("name", "\"야구\"\n");
  Preferences::SetInt("gone", 3);
  Preferences::DeleteKey("gone");

  // Opening the same file again reads it from disk, as a restart would.
  Preferences::UseFile(folder / "p");
  EXPECT_EQ(Preferences::GetFloat("volume"), 1);
  EXPECT_EQ(Preferences::GetFloat("rate"), 0.1f);
  EXPECT_EQ(Preferences::GetString("name"), "\"야구\"\n");
  // The key exists but holds a string, so the default comes back.
  EXPECT_EQ(Preferences::GetInt("name", 9), 9);
  EXPECT_FALSE(Preferences::HasKey("gone"));
}

TEST_F(Storage, DamagedPreferencesAreSetAside) {
  // Cut off, valid JSON but no object, and empty: all three count as damaged.
  for (const char* damaged : {"{\"a\":1,", "[1]", ""}) {
    Files::Write(folder / "p", damaged);
    Preferences::UseFile(folder / "p");
    EXPECT_FALSE(Preferences::HasKey("a"));
    Preferences::SetInt("b", 2);
    // The damaged text is kept under another name, where each round replaces the one before. The
    // new value reaches the file at once.
    EXPECT_EQ(Files::Read(folder / "p.damaged"), damaged);
    EXPECT_EQ(Files::Read(folder / "p"), "{\"b\":2}");
  }
  EXPECT_TRUE(log.Has("is damaged"));
}

TEST_F(Storage, ASafeValueOutlastsDamagedPreferencesAndAFailedWriteIsReported) {
  Preferences::UseFile(folder / "p");
  EXPECT_TRUE(Preferences::SetSafe("key", "secret"));
  // The second text is valid but holds a number where a string belongs. In both cases the safe
  // value must come from its own copy.
  for (const char* damaged : {"{\"key\":", "{\"key\":5}"}) {
    Files::Write(folder / "p", damaged);
    Preferences::UseFile(folder / "p");
    EXPECT_EQ(Preferences::GetSafe("key"), "secret");
  }
  Preferences::DeleteKey("key");
  EXPECT_EQ(Preferences::GetSafe("key"), "");

  // Makes the write fail, as a full disk would.
  Files::CreateFolder(folder / "other/in its place");
  // A folder with something in it stands where the file for this key belongs. The call reports the
  // failure, yet the value can be read for the rest of the run.
  EXPECT_FALSE(Preferences::SetSafe("other", "value"));
  EXPECT_EQ(Preferences::GetSafe("other"), "value");
}

TEST_F(Storage, AssetsAreFoundWhateverTheCaseAndDecodedOnce) {
  Files::Write(folder / "own/Dir/One.txt", "1");
  Files::Write(folder / "made/dir/one.txt", "100");
  Files::Write(folder / "made/Dir/Bad.txt", "x");
  Files::Write(folder / "made/Dirt/Two.txt", "2");
  // The order of the folders decides: "own" hides the file of the same name in "made", and a
  // missing folder is skipped.
  FolderStore store({folder / "own", folder / "missing", folder / "made"});

  Ptr<NumberAsset> one = store.Load<NumberAsset>("DIR/one");
  EXPECT_EQ(one->value, 1);
  EXPECT_EQ(store.Load<TextAsset>("Dir/One")->text, "1");
  // "dir" must match a whole folder name, so Dirt is left out, and a file found in two folders is
  // listed once.
  EXPECT_THAT(store.List("dir"), ElementsAre("Dir/Bad.txt", "Dir/One.txt"));
  // The bad file is requested twice but logged once. A missing file is not logged, and the last
  // path exists on disk but leads out of its folder.
  for (const char* path : {"Dir/Bad", "Dir/Bad", "Dir/None", "../made/Dirt/Two"})
    EXPECT_FALSE(store.Load<NumberAsset>(path));
  EXPECT_THAT(log.errors, ElementsAre(testing::HasSubstr("Dir/Bad.txt")));

  // A weak pointer does not count as use, so this asset is released. The other is still held by
  // the test and must come back as the same object.
  std::weak_ptr<NumberAsset> two = store.Load<NumberAsset>("Dirt/Two").shared();
  store.ReleaseUnused();
  EXPECT_TRUE(two.expired());
  EXPECT_EQ(store.Load<NumberAsset>("dir/ONE"), one);

  // An override must also replace the asset that is already decoded, and clearing it must bring
  // back the file's value.
  store.Override("dir/one.txt", "5");
  EXPECT_EQ(store.Load<NumberAsset>("Dir/One")->value, 5);
  store.ClearOverrides();
  EXPECT_EQ(store.Load<NumberAsset>("Dir/One")->value, 1);
}

TEST_F(Storage, ABundleHoldsOneFolderAndNeverGivesDamagedBytes) {
  FolderStore store({folder.path()});
  std::string text = "some text, some text, some more text";
  store.Override("A/B/One.txt", text);
  store.Override("A/B/Empty.txt", "");
  store.Override("A/B/C/Deeper.txt", "2");
  std::string packed = Bundle::Pack(store, "a/b/");
  // Neither the case of the folder's name nor a slash at its end may change the packed bytes.
  EXPECT_EQ(packed, Bundle::Pack(store, "A/B"));
  auto open = [&](std::string_view bytes) {
    // The stream is a temporary, so the file is written and closed before the next line opens it.
    std::ofstream(folder / "bundle") << bytes;
    return Bundle::Open(folder / "bundle");
  };

  Ptr<Bundle> whole = open(packed);
  // Files in deeper folders are not packed.
  EXPECT_THAT(whole->List(""), ElementsAre("A/B/Empty.txt", "A/B/One.txt"));
  EXPECT_EQ(whole->Read(whole->PathOf("one.txt")), text);
  EXPECT_EQ(whole->Read("a/b/empty.txt"), "");
  EXPECT_THAT(open(Bundle::Pack(store, "None"))->List(""), ElementsAre());
  EXPECT_FALSE(Bundle::Open(folder / "missing"));
  EXPECT_TRUE(log.errors.empty());

  EXPECT_FALSE(open(packed.substr(0, packed.size() / 2)));
  EXPECT_TRUE(log.Has("is damaged"));
  // Changes one byte at a time over the whole bundle. Opening may fail and reading may give
  // nothing, which value_or accepts, but wrong text must never come out.
  for (size_t at = 0; at < packed.size(); ++at) {
    std::string damaged = packed;
    damaged[at] ^= 0x55;
    if (Ptr<Bundle> bundle = open(damaged)) {
      EXPECT_EQ(bundle->Read("A/B/One.txt").value_or(text), text) << at;
    }
  }
}

TEST(Json, MembersAreCheckedForTypeAndRange) {
  Json object = ParseJson("\xEF\xBB\xBF{\"b\":3000000000,\"a\":\"\",\"n\":null,\"f\":1.5}");
  // 3000000000 is above the largest int, 2147483647, so it needs JsonLong, and JsonInt throws
  // below.
  EXPECT_EQ(JsonLong(object, "b"), 3000000000);
  EXPECT_EQ(JsonString(object, "a"), "");
  // A null and a missing member both give no value, while a member of the wrong type throws. Names
  // are compared with their case.
  EXPECT_FALSE(JsonString(object, "n"));
  EXPECT_FALSE(JsonString(object, "A"));
  for (const char* key : {"a", "b", "f"}) EXPECT_THROW(JsonInt(object, key), GameError) << key;
  EXPECT_THROW(JsonInt(ParseJson("[]"), "a"), GameError);
  EXPECT_EQ(WriteJson(object), "{\"b\":3000000000,\"a\":\"\",\"n\":null,\"f\":1.5}");
  // Unclosed, too large for a double, and nested so deeply that a parser calling itself per level
  // could run out of stack.
  for (std::string bad : {std::string("{"), std::string("1e999"), std::string(99999, '[') + std::string(99999, ']')})
    EXPECT_FALSE(TryParseJson(bad));
}

TEST(Platform, KnowsLanguagesAndOpensNoLocalFile) {
  using enum SystemLanguage;
  // The whole part before the separator counts: "kok" begins like "ko" but is another language.
  // For Chinese the script decides.
  const std::pair<const char*, SystemLanguage> cases[] = {
      {"ko_KR.UTF-8", Korean}, {"es", Spanish}, {"zh_CN", ChineseSimplified}, {"zh-Hant-HK", ChineseTraditional},
      {"kok_IN", Unknown},     {"", Unknown}};
  for (auto [locale, language] : cases) EXPECT_EQ(Platform::LanguageOf(locale), language) << locale;

  Log::Capture log;
  // The scheme is compared without regard to case.
  EXPECT_TRUE(Platform::Inst().OpenUrl("HTTPS://example.invalid/"));
  EXPECT_FALSE(Platform::Inst().OpenUrl("file:///bin/sh"));
}
