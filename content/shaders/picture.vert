#version 330 core

// Everything but the ground: the field's pictures and the interface.
in vec3 place;
in vec2 spot;
in vec4 tint;
in vec4 cover;
in vec4 effect;

uniform mat4 view;
uniform vec3 eye;        // what the fog is measured from
uniform vec2 fogRange;

out vec2 pageSpot;
out vec4 light;
out vec4 over;
out vec4 change;
out float fog;

void main()
{
    gl_Position = view * vec4(place, 1.0);
    pageSpot = spot;
    light = tint;
    over = cover;
    change = effect;
    fog = clamp((distance(place.xz, eye.xz) - fogRange.x) / (fogRange.y - fogRange.x), 0.0, 1.0);
}
