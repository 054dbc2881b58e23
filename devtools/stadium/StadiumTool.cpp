/*
 * Keeps a set of colours for each stadium and quality in `hashColor`, shows one of them on the
 * loaded stadium, and writes all of them as tables. `OnCreate` loads every stadium at each level
 * once to fill the sets. Edits go into the stadium manager's `listBlendColor` first, and
 * `AcceptColor` copies that list into the shown set; `SetStadium` goes the other way, from the set
 * to the manager.
 */
#include "devtools/stadium/StadiumTool.h"

#include "devtools/frame/Checkout.h"
#include "devtools/frame/Tool.h"
#include "devtools/stadium/OptionExport.h"
#include "engine/base/Date.h"
#include "engine/scene/FieldList.h"
#include "engine/services/Files.h"
#include "engine/services/Resources.h"

using GameSetting::GrapicQuality;

TOOL("colours", StadiumTool, "the colours of the stadiums' parts by day, at sunset and at night")
INSPECT_ENUM(GrapicQuality)

namespace {

// The order must follow the numbers of the enum from 0, since `shownSet` uses the number as an
// offset within a stadium's sets.
constexpr std::array kLevels{GrapicQuality::High, GrapicQuality::Middle, GrapicQuality::Low};

}  // namespace

void StadiumTool::Describe(Fields& f) {
  FIELDS(outcome, stadium, quality, camera, time, entry);
  f("day", edited.day), f("sunset", edited.sunset), f("night", edited.night);
  FIELDS(useOverrideColorOption, overrideColorOption);
  f("SetAllColor", this, [this] { SetAllColor(edited); });
  METHOD(SetDefaltColor);
  METHOD(ColorSave);
  METHOD(ColorLoad);
  METHOD(SaveTable);
  METHOD(Export);
}

void StadiumTool::OnCreate() {
  // The sets must exist before `SetStadium`, which reads the shown one.
  LoadStadiumPrefab();
  SetStadium();
  park.ActiveCamera(camera);
  Inspector::Open(object())->Add("colours", this);
}

void StadiumTool::LoadStadiumPrefab() {
  for (const StadiumData& data : StadiumTBL::Rows()) {
    stadium.names.push_back(Text(data.name).str());
    for (GrapicQuality level : kLevels) {
      StadiumColor& set = hashColor.emplace_back(StadiumColor{data.uID, level});
      Load(set);
      // The colours that the manager holds after loading come first, so `GetSearchColor` adds only
      // the materials they lack. The filter runs last, to catch entries from both sources.
      set.colorData = park.stadiumMgr.listBlendColor;
      GetSearchColor(*park.stadiumMgr.stadium, set.colorData);
      CheckOldColor(set.colorData);
    }
  }
}

// The quality is a global setting and must be set before the park loads. It stays changed
// afterwards.
void StadiumTool::Load(const StadiumColor& set) {
  GameSetting::gQuality = set.graphic;
  park.Load(set.stadiumID);
}

// With three levels, the stadium at index 2 and quality 1 lead to set 2 * 3 + 1 = 7.
StadiumColor& StadiumTool::shownSet() { return At(hashColor, stadium.index * Count(kLevels) + ToInt(quality)); }

void StadiumTool::OnEdited(std::string_view field) {
  // Another level has no set, and its number would lead to a set of the wrong stadium or past the
  // end.
  if (!Contains(kLevels, quality)) quality = GrapicQuality::High;
  if (field == "stadium" || field == "quality") SetStadium();
  if (field == "camera") park.ActiveCamera(camera);
  if (field == "time") park.SetTimeOfDay(std::clamp(time, 0.f, 2.f));
  if (field == "entry") ShowEntry();
  if ((field == "day" || field == "sunset" || field == "night") && !entry.names.empty()) {
    park.stadiumMgr.listBlendColor[entry.index] = edited;
    AcceptColor();
  }
}

void StadiumTool::SetStadium() {
  Load(shownSet());
  // Loading brings its own colours, so the edited ones replace them afterwards, and before the
  // time of day is applied. Entries, set and manager's list then share their indices, on which
  // `OnEdited` relies.
  park.stadiumMgr.listBlendColor = shownSet().colorData;
  park.SetTimeOfDay(std::clamp(time, 0.f, 2.f));
  entry = {};
  for (const BlendColor& one : shownSet().colorData) entry.names.push_back(one.szGo + " " + one.szMtrl);
  ShowEntry();
}

void StadiumTool::ShowEntry() { edited = entry.names.empty() ? BlendColor() : shownSet().colorData[entry.index]; }

// Setting the current blend value again makes the new colours visible without changing the time of
// day.
void StadiumTool::AcceptColor() {
  shownSet().colorData = park.stadiumMgr.listBlendColor;
  park.stadiumMgr.SetDayNight(park.stadiumMgr.currBlendValue);
  ShowEntry();
}

void StadiumTool::SetAllColor(const BlendColor& color) {
  for (BlendColor& one : park.stadiumMgr.listBlendColor) {
    // Each part keeps its own name and only takes the three colours. `color` may be `edited`
    // itself, which `ShowEntry` overwrites only after this loop.
    if (one.szMtrl == color.szMtrl) one = {one.szGo, one.szMtrl, color.day, color.sunset, color.night};
  }
  AcceptColor();
}

// Changes nothing if the table has no colours for this stadium and quality. Otherwise the edits of
// the shown set are replaced, while the other sets keep theirs.
void StadiumTool::SetDefaltColor() {
  const StadiumColor* stored = StadiumOptionColorTBL::GetData(shownSet().stadiumID, quality);
  if (!stored) return;
  shownSet().colorData = stored->colorData;
  SetStadium();
}

std::string StadiumTool::ColorSetPath() {
  return Format("TBL/BlendColor/{0}_{1}", shownSet().stadiumID, ToInt(quality));
}

void StadiumTool::ColorSave() {
  bool isSaved = Checkout::SaveContent(ColorSetPath() + ".txt", ColorSetText(shownSet().colorData));
  outcome = {isSaved ? "저장 됐쪄영!" : "Not saved."};
}

void StadiumTool::ColorLoad() {
  Ptr<TextAsset> file = Resources::Load<TextAsset>(ColorSetPath());
  if (!file) return void(outcome = {"파일 엄쪄영!"});
  // Set in advance: if `ReadColorSet` throws, this message remains, and no colour has been changed
  // yet.
  outcome = {"The file is damaged."};
  Guarded(ColorSetPath(), [&] {
    BlendColors colors = ReadColorSet(file->text);
    outcome = {"로드 했쪄영!"};
    for (const BlendColor& read : colors) {
      int index = park.stadiumMgr.FindBlendColorIndex(read.szGo, read.szMtrl);
      // Only entries that the stadium already has are replaced; the rest are named in the message
      // and not added.
      if (index >= 0) park.stadiumMgr.listBlendColor[index] = read;
      if (index < 0) outcome.text += Format("\n없다 {0} / {1}", read.szGo, read.szMtrl);
    }
    AcceptColor();
  });
}

// Works on a copy, so the override reaches the written text but not the edited sets. With High as
// the source, "grass_l" in the Low set takes the colours of "grass" on the same part; an entry
// without a counterpart keeps its own. `SaveTable` and `Export` both use this.
std::string StadiumTool::TableText() {
  std::vector<StadiumColor> sets = hashColor;
  for (StadiumColor& set : sets) {
    const StadiumColor* source = FindIf(hashColor, [&](const StadiumColor& one) {
      return useOverrideColorOption && one.stadiumID == set.stadiumID && one.graphic == overrideColorOption;
    });
    for (BlendColor& one : set.colorData) {
      const BlendColor* match = source ? GetColorData2Name(source->colorData, one.szGo, one.szMtrl) : nullptr;
      if (match) one = {one.szGo, one.szMtrl, match->day, match->sunset, match->night};
    }
  }
  return ColorTableText(sets);
}

void StadiumTool::SaveTable() {
  outcome = {Checkout::SaveTable("StadiumOptionColorTBL", TableText()) ? "Saved." : "Not saved."};
}

void StadiumTool::Export() {
  std::string options;
  for (StadiumColor& set : hashColor) {
    Load(set);
    // Removes the entries from the edited set itself, so the table of colours written below lacks
    // them too.
    CheckColorObject(*park.stadiumMgr.stadium, set.colorData);
    options += StadiumOptionLine(park.stadiumMgr, set.graphic);
  }
  // The loop leaves the last stadium loaded, so the chosen one is shown again.
  SetStadium();
  std::string folder = Checkout::ExportFolder("StadiumOption") + "/" + DateTime::Now().ToString("yyyy-MM-dd-HH-mm-ss");
  // The second file is written only if the first one was.
  bool isWritten = Files::Write(folder + "/StadiumOptionTBL.txt", options) &&
                   Files::Write(folder + "/StadiumOptionColorTBL.txt", TableText());
  outcome = {isWritten ? "Export Success!" : "Not exported."};
}
