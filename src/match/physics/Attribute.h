#pragma once

GAME_ENUM(MeshAttribute, int, NN_Normal, IR_WireMesh, HD_Cement, FS_Fence, WB_Web, MD_Mound, HR_HomerunChecker,
          HD_Stand, OT_Stadium, TG_Target, Max)

/// Marks a mesh of the stadium with its kind of surface, on which the flight of a ball depends.
class Attribute : public Component {
 public:
  void Describe(Fields& f) override;

  MeshAttribute m_MeshAttrib = MeshAttribute::NN_Normal;
  int targetID = 0;
};
