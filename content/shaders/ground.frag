#version 330 core

in vec2 pageSpot;
in vec2 away;            // from the camera's target, the end of the fog being 1
flat in vec3 light;

uniform sampler2D page;
uniform vec2 fogRange;
uniform vec3 fogColor;

out vec4 color;

void main()
{
    float start = (fogRange.x / fogRange.y) * (fogRange.x / fogRange.y);
    float fog = clamp((dot(away, away) - start) / (1.0 - start), 0.0, 1.0);
    color = vec4(mix(texture(page, pageSpot).rgb * light, fogColor, fog), 1.0);
}
