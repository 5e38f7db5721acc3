#version 330 core

layout(location = 0) in vec3 place;
layout(location = 1) in vec2 spot;
layout(location = 2) in vec4 tint;

uniform mat4 view;
uniform vec2 target;     // the point that the camera looks at
uniform vec2 fogRange;

out vec2 pageSpot;
out vec2 away;
flat out vec3 light;

void main()
{
    gl_Position = view * vec4(place, 1.0);
    pageSpot = spot;
    light = tint.rgb;
    away = (place.xz - target) / fogRange.y;
}
