#include "devtools/frame/Checkout.h"
#include "devtools/frame/Tool.h"
#include "devtools/frame/ToolPark.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "engine/ui/Label.h"
#include "engine/ui/Slider.h"
#include "engine/ui/Toggle.h"
#include "ui/screens/UIResc.h"

namespace {

using GameSetting::GrapicQuality;

/// Shows any stadium at any quality, through any camera, at any time of day.
class StadiumViewer : public Component {
 public:
  void Describe(Fields& f) override {
    FIELDS(main, ingame, grid, graphicBG, Btn_Back, grid_IG, camList, toggle, toggle_Color, colorBlend, slider, blend);
    f("OnClick_H", this, [this] { SetQuality(GrapicQuality::High); });
    f("OnClick_M", this, [this] { SetQuality(GrapicQuality::Middle); });
    f("OnClick_L", this, [this] { SetQuality(GrapicQuality::Low); });
    f("OnClick_Back", this, [this] { ShowStadium(true); });
    f("OnClick_Menu", this, [this] { ShowStadium(false); });
    f("OnKey_Q", this, [this] { Load(StadiumTBL::Rows().front().uID); });
    METHOD(Toggle_UI_Active);
    METHOD(Toggle_Color_Active);
    METHOD(OnValueChange);
  }

 private:
  void OnStart() override {
    park.emplace();
    RefreshQuality();
    SetList();
    SetList_Cam();
    ShowStadium(false);
  }

  void AddEntry(const Ref<Object>& list, const std::string& name, const std::string& caption, Callback<> onClick) {
    Ref<Object> entry = Instantiate(UIResc("Tools/ListRow").GetObject(), list);
    entry->name = name;
    entry->Find<Label>("caption")->SetText(AsTyped(caption));
    entry->Get<Button>()->onClick.Add(std::move(onClick));
  }

  void SetList() {
    for (const StadiumData& stadium : StadiumTBL::Rows()) {
      if (!stadium.isUsed) continue;
      std::string name = Text(stadium.name).str();
      AddEntry(grid, name, Format("{0}   [{1}] {2}", stadium.uID, stadium.regionName, name),
               {this, [this, id = stadium.uID] { Load(id); }});
    }
  }

  void SetList_Cam() {
    for (int number = 0; number <= ToInt(CameraType::IntentionalWalk); ++number) {
      CameraType type{number};
      AddEntry(grid_IG, NameOf(type), NameOf(type), {this, [this, type] { SetCamera(type); }});
    }
  }

  void SetQuality(GrapicQuality quality) {
    GameSetting::gQuality = quality;
    RefreshQuality();
  }

  void RefreshQuality() {
    for (int level = 0; level < Count(graphicBG); ++level) {
      graphicBG[level]->color = level == ToInt(GameSetting::gQuality) ? Color{1, 0, 0, 1} : Color{0, 0, 1, 1};
    }
  }

  void Load(int stadiumID) {
    park->Load(stadiumID);
    OnValueChange();
    ShowStadium(isLoad = true);
  }

  void ShowStadium(bool isShown) {
    main->SetActive(!isShown);
    ingame->SetActive(isShown);
    Btn_Back->SetActive(isLoad);
  }

  void Toggle_UI_Active() {
    camList->SetActive(toggle->value());
    colorBlend->SetActive(false);
    toggle_Color->SetQuietly(false);
  }

  void Toggle_Color_Active() {
    colorBlend->SetActive(toggle_Color->value());
    camList->SetActive(false);
    toggle->SetQuietly(false);
  }

  void SetCamera(CameraType cam) {
    toggle->SetQuietly(false);
    Toggle_UI_Active();
    park->ActiveCamera(cam);
  }

  void OnValueChange() {
    blend->SetText(Checkout::NumberText(2 * slider->value()));
    park->SetTimeOfDay(2 * slider->value());
  }

  Ref<Object> main, ingame, grid, grid_IG, camList, colorBlend, Btn_Back;
  std::array<Ref<Sprite>, 3> graphicBG;
  Ref<Toggle> toggle, toggle_Color;
  Ref<Slider> slider;
  Ref<Label> blend;
  std::optional<ToolPark> park;
  bool isLoad = false;
};

class StadiumViewerTool : public Component {
  void OnCreate() override { Instantiate(UIResc("Tools/StadiumViewer").GetObject(), object()); }
};

}  // namespace

COMPONENT(StadiumViewer)
TOOL("stadium", StadiumViewerTool, "every stadium through every camera, from day to night")
