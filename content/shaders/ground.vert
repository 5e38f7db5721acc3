#version 330 core

in vec3 place;
in vec2 spot;
in vec4 tint;

uniform mat4 view;
uniform vec3 eye;
uniform vec2 fogRange;

out vec2 pageSpot;
out vec4 light;
out vec2 away;

void main()
{
    gl_Position = view * vec4(place, 1.0);
    pageSpot = spot;
    light = tint;
    away = (place.xz - eye.xz) / fogRange.y;
}
