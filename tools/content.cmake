# Pictures, sounds, fonts and the bulk of the league are made by scripts into the build folder, never kept in git.
# Each tools/content/make_*.py takes the folder to fill.
file(GLOB makers CONFIGURE_DEPENDS tools/content/make_*.py)
set(stamps)
foreach(maker ${makers})
  get_filename_component(name ${maker} NAME_WE)
  string(REPLACE "make_" "" subject ${name})
  file(GLOB_RECURSE inputs CONFIGURE_DEPENDS tools/content/${subject}/*.py)
  add_custom_command(OUTPUT ${name}.stamp
                     COMMAND /usr/bin/python3 -B ${maker} ${CMAKE_BINARY_DIR}/generated
                     COMMAND ${CMAKE_COMMAND} -E touch ${name}.stamp
                     DEPENDS ${maker} ${inputs} ${CMAKE_SOURCE_DIR}/tools/content/clubs.py
                     COMMENT "Making the ${subject}")
  list(APPEND stamps ${name}.stamp)
endforeach()
add_custom_target(content DEPENDS ${stamps})
