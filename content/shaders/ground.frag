#version 330 core

in vec2 pageSpot;
in vec4 light;
in vec2 away;

uniform sampler2D page;
uniform vec2 fogRange;
uniform vec3 fogColor;

out vec4 color;

void main()
{
    float start = fogRange.x / fogRange.y;
    float fog = clamp((length(away) - start) / (1.0 - start), 0.0, 1.0);
    color = vec4(mix(texture(page, pageSpot).rgb * light.rgb, fogColor, fog), 1.0);
}
