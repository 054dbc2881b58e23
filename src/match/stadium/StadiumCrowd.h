#pragma once

class Mesh;
class MeshRenderer;

/// Seats the fans, keeps them moving, and brings them to their feet when the home team gives them cause.
class StadiumCrowd : public Component {
 protected:
  void OnCreate() override;
  void OnUpdate() override;

 private:
  /// `fans` has one point for each fan. The returned mesh has the four corners of each fan's picture, as the shader
  /// needs them.
  static Ptr<Mesh> Seated(const Mesh& fans);

  std::vector<Ref<MeshRenderer>> blocks_;
  /// The share of the fans who are jumping.
  float cheer_ = 0;
  float seconds_ = 0;
};
